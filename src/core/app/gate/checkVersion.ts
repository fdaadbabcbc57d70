import type { AppStateStatus } from 'react-native';
import { getAppPageAppStoreURL } from '@/core/links/appStore';
import { openUrl } from '@/core/links/openUrl';
import { showAlert } from '@/platform/alert';
import { device } from '@/platform/device';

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

/** Sends the customer to the store while a later build than this one is out. */
export const checkVersion = (latest: unknown) => {
  if (getForceUpdateVisible() || !isNewer(latest)) return;
  setForceUpdateVisible(true);
  showAlert(
    'Attenzione',
    "Per poter utilizzare l'app è necessario effettuare l'aggiornamento all'ultima versione.",
    [{ text: 'Clicca qui per aggiornare', style: 'cancel', onPress: leaveForStore }],
  );
};

export const handleAppStateChange = (state: AppStateStatus, latest: unknown) => {
  if (state !== 'inactive' && state !== 'background') checkVersion(latest);
};
