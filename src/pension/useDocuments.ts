import { useEffect, useEffectEvent } from 'react';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { useLoadingModal } from '@/ui/modals/useLoadingModal';
import { type DocumentsOptions, getIorpDocumentsLoadingAction } from './actions';
import { findEmployeeForm } from './models/documents';
import { openBlankForm } from './openBlankForm';
import { getIorpDocuments } from './selectors';

/** Loads the forms behind the loading modal, unless the store has them. */
export const useDocuments = (contract: string, options: DocumentsOptions) => {
  const dispatch = useAppDispatch();
  const { data, loading, error } = useAppSelector((state) => getIorpDocuments(state, contract));

  const load = (formToOpen?: string) => {
    if (!loading) dispatch(getIorpDocumentsLoadingAction(contract, { ...options, formToOpen }));
  };
  const loadMissing = useEffectEvent(() => {
    if (!data) load();
  });
  useEffect(() => void loadMissing(), []);
  useLoadingModal(loading);

  return {
    documents: data,
    hasFailed: error,
    load: () => load(),
    /** Opens a form for employees. Loads the forms again if it is missing. */
    openEmployeeForm: (code: string) => {
      const form = data && findEmployeeForm(data, code);
      if (form) openBlankForm(form);
      else load(code);
    },
  };
};
