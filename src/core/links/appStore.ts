import { getCompanyData } from '@/core/configuration/getCompanyData';
import { device } from '@/platform/device';

export const getAppPageAppStoreURL = () => {
  const { appStorePage, playStorePackage } = getCompanyData();
  return device.os === 'ios'
    ? appStorePage
    : `https://play.google.com/store/apps/details?id=${playStorePackage}`;
};
