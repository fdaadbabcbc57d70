import { useAppDispatch } from '@/core/state';
import { setOpenAccidentAuthorityAction } from '../actions';
import { defaultAuthority } from '../models/choices';
import type { ClaimDraft } from '../models/claimDraft';

/** Returns a function for the "next" button, which stores "no authority" if none was chosen. */
export const useDefaultAuthority = ({ accidentData }: ClaimDraft) => {
  const dispatch = useAppDispatch();

  return () => {
    if (!accidentData?.authorityCode) dispatch(setOpenAccidentAuthorityAction(defaultAuthority.value));
  };
};
