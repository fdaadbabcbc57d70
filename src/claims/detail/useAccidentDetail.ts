import { useEffect, useState } from 'react';
import { useLeaving } from '@/core/navigation/useLeaving';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { cancelAccidentDetail, getAccidentDetailLoadingAction } from '@/policies/model/actions';
import type { AccidentModel } from '../models/accident';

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
  useLeaving(() => dispatch(cancelAccidentDetail(accidentKey)));

  return own;
};
