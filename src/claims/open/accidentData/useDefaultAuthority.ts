import { useAppDispatch } from '@/core/state';
import { setOpenAccidentAuthorityAction } from '../actions';
import { defaultAuthority } from '../models/choices';
import type { ClaimDraft } from '../models/claimDraft';

/** For whoever goes on: an authority that wasn't named didn't come. */
export const useDefaultAuthority = ({ accidentData }: ClaimDraft) => {
  const dispatch = useAppDispatch();

  return () => {
    if (!accidentData?.authorityCode) dispatch(setOpenAccidentAuthorityAction(defaultAuthority.value));
  };
};
