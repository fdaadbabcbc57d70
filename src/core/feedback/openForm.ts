import { openLoadingModal } from '@/core/navigation/loadingModal';
import type { RootState } from '@/core/state';
import { showWarning } from '@/core/showWarning';
import { MedalliaFacadeNative } from './medalliaFacadeNative';

const { getFormId, initSdk, setCustomParameters, showForm } = MedalliaFacadeNative;

const showMedalliaAlert = () => showWarning('loyalties.genericError');

const restartService = async () => {
  const close = openLoadingModal();
  const hasStarted = await initSdk().then(
    () => true,
    () => false,
  );
  close();
  if (!hasStarted) showMedalliaAlert();
};

const open = async ({ auth, insurances }: RootState) => {
  if (!auth.user) {
    showMedalliaAlert();
    return;
  }
  try {
    setCustomParameters(auth, insurances.list);
    await showForm(getFormId());
  } catch {
    await restartService();
  }
};

let opening: Promise<void> | undefined;

/**
 * If the form can't be shown, the service is restarted and the customer's next attempt shows it. A second tap
 * while it opens is ignored.
 */
export const openForm = (state: RootState) =>
  (opening ??= open(state).finally(() => {
    opening = undefined;
  }));
