import { getActiveValues } from '@/core/configuration/activeValues';
import { localeManager } from '@/core/texts/localeManager';
import { showWarning } from '@/core/showWarning';
import { closeApp } from '@/platform/closeApp';

let isClosed = false;

/** Where an app cannot end itself, the alert comes back as long as the maintenance lasts. */
const close = () => {
  isClosed = closeApp();
  if (!isClosed && getActiveValues().avvio_app === 'disabled') showMaintenanceAlert();
};

export const showMaintenanceAlert = () => {
  isClosed = false;
  showWarning('loyalties.no_access_to_app', [
    { text: localeManager('common.buttons.close'), style: 'cancel', onPress: close },
  ]);
};

/** A phone may keep an app that was closed, and show it again as it was. */
export const showMaintenanceAlertAgain = () => {
  if (isClosed) showMaintenanceAlert();
};
