import { showAlert } from '@/platform/alert';
import { closeApp } from '@/platform/closeApp';

/** Where an app cannot end itself, the alert comes back: nobody gets past it. */
const close = () => {
  if (!closeApp()) stopForMaintenance();
};

export const stopForMaintenance = () =>
  showAlert(
    'Attenzione',
    'Stiamo effettuando una manutenzione straordinaria sui nostri sistemi e al momento non è possibile accedere.\nCi scusiamo per il disagio.',
    [{ text: 'Chiudi', style: 'cancel', onPress: close }],
  );
