import { useEffect, useEffectEvent } from 'react';
import { Screens } from '@/core/navigation/screens';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { useLoadingModal } from '@/ui/modals/useLoadingModal';
import { getIorpDocumentsLoadingAction } from '../actions';
import { getIorpDocuments } from '../selectors';

/** The forms of a pension's product, which the customer waits for unless they are there. */
export const useForms = (iorpProduct = '') => {
  const dispatch = useAppDispatch();
  const { data, loading, error } = useAppSelector((state) => getIorpDocuments(state, iorpProduct));

  const load = () =>
    dispatch(getIorpDocumentsLoadingAction(iorpProduct, { asker: Screens.openRequestDetail }));
  const loadMissing = useEffectEvent(() => {
    if (!data && !loading) load();
  });
  useEffect(() => loadMissing(), []);
  useLoadingModal(loading);

  return { areThere: Boolean(data), haveFailed: error, load };
};
