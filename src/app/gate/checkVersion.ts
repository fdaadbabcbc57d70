import type { AppStateStatus } from 'react-native';
import { getAppPageAppStoreURL } from '@/core/links/appStore';
import { openUrl } from '@/core/links/openUrl';
import { localeManager } from '@/core/texts/localeManager';
import { device } from '@/platform/device';
import { showBlockingAlert } from './showBlockingAlert';

let isForceUpdateVisible = false;

export const getForceUpdateVisible = () => isForceUpdateVisible;
export const setForceUpdateVisible = (isVisible: boolean) => {
  isForceUpdateVisible = isVisible;
};

const isNewer = (latest: unknown) => {
  const build = Number(latest);
  return Number.isInteger(build) && build > Number(device.buildNumber);
};

const leaveForStore = () => {
  setForceUpdateVisible(false);
  openUrl(getAppPageAppStoreURL());
};

/** Sends the customer to the app store if a newer build is available. */
export const checkVersion = (latest: unknown) => {
  if (getForceUpdateVisible() || !isNewer(latest)) return;
  setForceUpdateVisible(true);
  showBlockingAlert(
    'loyalties.need_to_update_description',
    { text: localeManager('loyalties.need_to_update_cta_label'), style: 'cancel', onPress: leaveForStore },
    (isLatest) => {
      setForceUpdateVisible(false);
      if (isLatest) checkVersion(latest);
    },
  );
};

export const handleAppStateChange = (state: AppStateStatus, latest: unknown) => {
  if (state !== 'inactive' && state !== 'background') checkVersion(latest);
};
