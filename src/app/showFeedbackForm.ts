import { MedalliaFacadeNative } from '@/core/feedback/medalliaFacadeNative';
import { store } from './store/store';

/** Opens the feedback form for a link. Without a customer or a form, nothing happens. */
export const showFeedbackForm = async () => {
  const { auth, insurances } = store.getState();
  if (!auth.user) return;
  MedalliaFacadeNative.setCustomParameters(auth, insurances.list);
  await MedalliaFacadeNative.showForm(MedalliaFacadeNative.getFormId()).catch(() => {});
};
