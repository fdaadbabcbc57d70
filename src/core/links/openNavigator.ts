import { device } from '@/platform/device';
import { openUrl } from './openUrl';

const WALK = 'travelmode=walking&dir_action=navigate';

/** Opens walking directions in a maps app. */
export const openNavigator = async (latitude?: number, longitude?: number) => {
  if (!latitude || !longitude) return;
  const place = `${latitude},${longitude}`;
  if (device.os === 'ios') {
    await openUrl(`comgooglemaps://?${WALK}&daddr=${place}`, `https://maps.apple.com/?daddr=${place}`);
  } else {
    await openUrl(`https://www.google.com/maps/dir/?api=1&${WALK}&destination=${place}`);
  }
};
