import { useEffect, useEffectEvent } from 'react';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { useLoadingModal } from '@/ui/modals/useLoadingModal';
import { type DocumentsOptions, getIorpDocumentsLoadingAction } from './actions';
import { getIorpDocuments } from './selectors';

/** Loads the forms behind the loading modal, unless the store has them. */
export const useDocuments = (contract: string, options: DocumentsOptions) => {
  const dispatch = useAppDispatch();
  const { data, loading, error } = useAppSelector((state) => getIorpDocuments(state, contract));

  const load = () => dispatch(getIorpDocumentsLoadingAction(contract, options));
  const loadMissing = useEffectEvent(() => {
    if (!data && !loading) load();
  });
  useEffect(() => void loadMissing(), []);
  useLoadingModal(loading);

  return { documents: data, hasFailed: error, load };
};
