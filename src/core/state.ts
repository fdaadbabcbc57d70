import type { Dispatch, UnknownAction } from 'redux';
import { useDispatch, useSelector } from 'react-redux';
import type { RootState } from '@/app/store/state';

export type { RootState };

export const useAppDispatch = useDispatch.withTypes<Dispatch<UnknownAction>>();
export const useAppSelector = useSelector.withTypes<RootState>();
