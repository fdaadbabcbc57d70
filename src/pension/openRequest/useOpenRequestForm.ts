import { useAppSelector } from '@/core/state';
import { getOpenRequestFormModel } from '../selectors';
import { ignoreReset } from '../useScreenScopedState';

export const useOpenRequestForm = () => useAppSelector(getOpenRequestFormModel, ignoreReset);
