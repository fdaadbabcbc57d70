import { localeManager } from '@/core/texts/localeManager';
import { warn } from '@/core/warn';
import { closeApp } from '@/platform/closeApp';

/** Where an app cannot end itself, the alert comes back: nobody gets past it. */
const close = () => {
  if (!closeApp()) stopForMaintenance();
};

export const stopForMaintenance = () =>
  warn('loyalties.no_access_to_app', [
    { text: localeManager('common.buttons.close'), style: 'cancel', onPress: close },
  ]);
