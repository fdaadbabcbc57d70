import type { RootState } from '@/core/state';
import { localeManager } from '@/core/texts/localeManager';
import { showAlert } from '@/platform/alert';
import { openLoadingModal } from '@/ui/modals/withLoadingModal';
import { MedalliaFacadeNative } from './MedalliaFacadeNative';

const { getFormId, initSdk, setCustomParameters, showForm } = MedalliaFacadeNative;

const showMedalliaAlert = () =>
  showAlert(localeManager('loyalties.warning'), localeManager('loyalties.genericError'));

const startAgain = async () => {
  const close = openLoadingModal();
  const hasStarted = await initSdk().then(
    () => true,
    () => false,
  );
  close();
  if (!hasStarted) showMedalliaAlert();
};

/** A form that can't be shown starts the service again; the customer's next request shows it. */
export const openForm = async ({ auth, insurances }: RootState) => {
  if (!auth.user) {
    showMedalliaAlert();
    return;
  }
  try {
    setCustomParameters(auth, insurances.list);
    await showForm(getFormId());
  } catch {
    await startAgain();
  }
};
