import { useEffect, useState } from 'react';
import { useOnScreenRemoved } from '@/core/navigation/useOnScreenRemoved';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { cancelAccidentDetail, getAccidentDetailLoadingAction } from '@/policies/model/actions';
import type { AccidentModel } from '@/policies/model/claims/accident';

/** The history of this claim and no other: the one that it came with, or the one that is asked for. */
export const useAccidentDetail = ({ accidentKey, insuranceKey, detail }: AccidentModel) => {
  const dispatch = useAppDispatch();
  const loaded = useAppSelector(({ insurances }) => insurances.accidentDetail);
  const [own, setOwn] = useState(detail);
  const isMissing = own === undefined;
  // Kept here: a claim that is opened over this one takes the place in the store.
  if (isMissing && loaded?.accidentKey === accidentKey) setOwn(loaded);

  useEffect(() => {
    if (isMissing) dispatch(getAccidentDetailLoadingAction(insuranceKey, accidentKey));
  }, [dispatch, isMissing, insuranceKey, accidentKey]);
  useOnScreenRemoved(() => dispatch(cancelAccidentDetail(accidentKey)));

  return own;
};
