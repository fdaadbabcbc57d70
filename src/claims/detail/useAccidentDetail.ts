import { useEffect, useState } from 'react';
import { useOnScreenRemoved } from '@/core/navigation/useOnScreenRemoved';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { cancelAccidentDetail, getAccidentDetailLoadingAction } from '@/policies/model/actions';
import type { AccidentModel } from '@/policies/model/claims/accident';

/** Returns the claim's own `detail`, or loads it. */
export const useAccidentDetail = ({ accidentKey, insuranceKey, detail }: AccidentModel) => {
  const dispatch = useAppDispatch();
  const loaded = useAppSelector(({ insurances }) => insurances.accidentDetail);
  const [own, setOwn] = useState(detail);
  const isMissing = own === undefined;
  // Local state: opening another claim on top replaces `accidentDetail` in the store.
  if (isMissing && loaded?.accidentKey === accidentKey) setOwn(loaded);

  useEffect(() => {
    if (isMissing) dispatch(getAccidentDetailLoadingAction(insuranceKey, accidentKey));
  }, [dispatch, isMissing, insuranceKey, accidentKey]);
  useOnScreenRemoved(() => dispatch(cancelAccidentDetail(accidentKey)));

  return own;
};
