import { getActiveValues } from '@/core/configuration/activeValues';
import { localeManager } from '@/core/texts/localeManager';
import { closeApp } from '@/platform/lifecycle/closeApp';
import { showBlockingAlert } from './showBlockingAlert';

let isClosed = false;

const reopen = () => {
  if (getActiveValues().avvio_app === 'disabled') showMaintenanceAlert();
};

/** An app that can't close itself shows the alert again until the maintenance is over. */
const close = () => {
  isClosed = closeApp();
  if (!isClosed) reopen();
};

export const showMaintenanceAlert = () => {
  isClosed = false;
  showBlockingAlert(
    'loyalties.no_access_to_app',
    { text: localeManager('common.buttons.close'), style: 'cancel', onPress: close },
    (isLatest) => isLatest && reopen(),
  );
};

/** The phone may keep a closed app in memory and show it again as it was. */
export const showMaintenanceAlertAgain = () => {
  if (isClosed) showMaintenanceAlert();
};
