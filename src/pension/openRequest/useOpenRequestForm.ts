import { useAppSelector } from '@/core/state';
import { getOpenRequestFormModel } from '../selectors';
import { isAsItWas } from '../useBegun';

export const useOpenRequestForm = () => useAppSelector(getOpenRequestFormModel, isAsItWas);
