import { useEffect, useState } from 'react';
import { clock } from '@/core/clock';
import { dayjs } from '@/core/dayjs';
import { InsuranceTypes } from '@/core/kinds/insuranceTypes';
import { useIsOnTop } from '@/core/navigation/useIsOnTop';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { setLastSeenSuspensionExpiryDateAction } from '@/policies/model/actions';
import type { InsuranceDetailModel } from '@/policies/model/detail/insuranceDetail';
import { getLastSeenSuspensionExpiryDate } from '@/policies/model/selectors/slice';

const FORMAT = 'DD/MM/YYYY';
const MONTHS_OF_SUSPENSION = 18;
const MONTHS_AHEAD = 6;
const DAYS_BETWEEN_REMINDERS = 3;

type Policy = Pick<InsuranceDetailModel, 'type' | 'suspensionDate'>;

/** End of a car policy's suspension, if the reminder is due now. */
const findExpiry = ({ type, suspensionDate }: Policy, lastSeen?: string) => {
  if (type !== InsuranceTypes.auto || !suspensionDate) return undefined;
  const now = dayjs(clock.now());
  if (lastSeen && now.diff(lastSeen, 'day') < DAYS_BETWEEN_REMINDERS) return undefined;

  const expiry = dayjs(suspensionDate, FORMAT).add(MONTHS_OF_SUSPENSION, 'month');
  const months = expiry.diff(now, 'month');
  return expiry.isValid() && months >= 0 && months <= MONTHS_AHEAD ? expiry.format(FORMAT) : undefined;
};

export const useSuspensionExpiry = (policy: Policy) => {
  const dispatch = useAppDispatch();
  const isOnTop = useIsOnTop();
  const due = findExpiry(policy, useAppSelector(getLastSeenSuspensionExpiryDate));
  const [expiry, setExpiry] = useState<string>();
  const [progress, setProgress] = useState<'toRead' | 'read' | 'gone'>('toRead');
  if (due && !expiry && isOnTop) setExpiry(due);

  useEffect(() => {
    if (expiry) dispatch(setLastSeenSuspensionExpiryDateAction());
  }, [dispatch, expiry]);

  return {
    expiry,
    isShown: !!expiry && progress === 'toRead' && isOnTop,
    /** True once the reminder is completely closed: iOS can't show another modal before. */
    isOver: !expiry || progress === 'gone',
    onClose: () => setProgress('read'),
    onHidden: () => setProgress((last) => (last === 'read' ? 'gone' : last)),
  };
};
