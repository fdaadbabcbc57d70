import { getCompanyData } from '@/core/configuration/getCompanyData';
import { device } from '@/platform/device';
import { openUrl } from './openUrl';

const ITALY = '+39';

export const openPhone = async (number?: string) => {
  if (!number) return;
  const dialled = (number.includes('+') ? number : ITALY + number).replace(/[^\d+]/g, '');
  await openUrl((device.os === 'ios' ? 'tel://' : 'tel:') + dialled);
};

export const mailTo = async (address?: string) => {
  if (address) await openUrl(`mailto:${address}`);
};

/** Pass `isLink` to call the number with `openPhone`. Without prefix, the text begins with a blank. */
export const getSupportPhoneNumber = ({ isLink = false, hasPrefix = false } = {}) => {
  const { supportPhone } = getCompanyData();
  if (isLink) return supportPhone.replaceAll(' ', '');
  return hasPrefix ? supportPhone : supportPhone.replace(ITALY, '');
};
