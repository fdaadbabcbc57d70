import { useEffect, useEffectEvent, useState } from 'react';
import { useAppSelector } from '@/core/state';
import type { AdditionalInfoModel } from '@/policies/model/pressedButton/additionalInfo';
import {
  getAdditionalInfo,
  getInsurancesButton,
  getInsurancesLoading,
  getPressedKey,
} from '@/policies/model/selectors/slice';
import { useIsOnTop } from '@/ui/tour/useIsOnTop';
import { useActionButton } from '../cards/useActionButton';

/** What a button was pressed for. */
type Purpose = 'ask' | 'renew' | 'installment';

/**
 * The record of the button that opened a screen for this policy. Once a request has changed the button, the screen
 * keeps what it showed, and has nothing more to send: `isCurrent` is false then.
 */
export const usePressedRecord = (insuranceKey: string, purpose: Purpose) => {
  const latest = useAppSelector(getAdditionalInfo);
  const pressedKey = useAppSelector(getPressedKey);
  const isLoading = useAppSelector(getInsurancesLoading);
  const button = useAppSelector(getInsurancesButton)?.[insuranceKey];
  const isOnTop = useIsOnTop();
  const { makeRecord } = useActionButton();

  const current = latest?.id === insuranceKey && latest[purpose] ? latest : undefined;
  const [held, setHeld] = useState<AdditionalInfoModel>();
  if (current && current !== held) setHeld(current);
  const record = current ?? (held?.id === insuranceKey ? held : undefined);

  const load = () => {
    if (button) makeRecord(button);
  };

  // Another policy's button was pressed on a screen that has gone since.
  const isTakenOver = isOnTop && pressedKey !== undefined && pressedKey !== insuranceKey;
  const takeBack = useEffectEvent(load);
  useEffect(() => {
    if (isTakenOver) takeBack();
  }, [isTakenOver]);

  return { record, isCurrent: current !== undefined, isLoading, load };
};
