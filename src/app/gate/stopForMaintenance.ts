import { getValuesInEffect } from '@/core/configuration/valuesInEffect';
import { localeManager } from '@/core/texts/localeManager';
import { warn } from '@/core/warn';
import { closeApp } from '@/platform/closeApp';

let isClosed = false;

/** Where an app cannot end itself, the alert comes back as long as the maintenance lasts. */
const close = () => {
  isClosed = closeApp();
  if (!isClosed && getValuesInEffect().avvio_app === 'disabled') stopForMaintenance();
};

export const stopForMaintenance = () => {
  isClosed = false;
  warn('loyalties.no_access_to_app', [
    { text: localeManager('common.buttons.close'), style: 'cancel', onPress: close },
  ]);
};

/** A phone may keep an app that was closed, and show it again as it was. */
export const stopWhoReturns = () => {
  if (isClosed) stopForMaintenance();
};
