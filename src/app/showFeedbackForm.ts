import { MedalliaFacadeNative } from '@/core/feedback/medalliaFacadeNative';
import { store } from './store/store';

/** Answers the feedback link. Nobody is told where it leads nowhere. */
export const showFeedbackForm = async () => {
  const { auth, insurances } = store.getState();
  if (!auth.user) return;
  MedalliaFacadeNative.setCustomParameters(auth, insurances.list);
  await MedalliaFacadeNative.showForm(MedalliaFacadeNative.getFormId()).catch(() => {});
};
