import { getCompanyData } from '@/core/configuration/getCompanyData';
import { device } from '@/platform/device';

export const getPlayStorePage = (packageName: string) =>
  `https://play.google.com/store/apps/details?id=${packageName}`;

export const getAppPageAppStoreURL = () => {
  const { appStorePage, playStorePackage } = getCompanyData();
  return device.os === 'ios' ? appStorePage : getPlayStorePage(playStorePackage);
};
