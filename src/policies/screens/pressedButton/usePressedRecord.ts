import { useEffect, useEffectEvent, useState } from 'react';
import { getUserInformation } from '@/access/selectors';
import { useIsOnTop } from '@/core/navigation/useIsOnTop';
import { type RootState, useAppDispatch, useAppSelector } from '@/core/state';
import { getInsurancesLoadingAction } from '@/policies/model/actions';
import type { AdditionalInfoModel } from '@/policies/model/pressedButton/additionalInfo';
import {
  areButtonsLoading,
  getAdditionalInfo,
  getInsurances,
  getInsurancesButton,
  getInsurancesLoading,
  getPressedKey,
} from '@/policies/model/selectors/slice';
import {
  BTT_CHIEDI_RINNOVO,
  BTT_PAGA_RATA,
  BTT_RINNOVO,
  BTT_RINNOVO_MEF,
} from '@/policies/model/vocabulary/buttonTypes';
import { useActionButton } from './useActionButton';

/** What a button is pressed for, and the buttons that offer it. */
const purposes = {
  ask: [BTT_CHIEDI_RINNOVO],
  renew: [BTT_RINNOVO, BTT_RINNOVO_MEF],
  installment: [BTT_PAGA_RATA],
};

type Purpose = keyof typeof purposes;

/** A policy may have one button on its card and another one on its page. */
const findButton = (state: RootState, insuranceKey: string, purpose: Purpose) => {
  const card = getInsurances(state).find(({ id }) => id === insuranceKey);
  return [getInsurancesButton(state)?.[insuranceKey], card?.button].find(
    (button) => button && purposes[purpose].includes(button.info.type),
  );
};

/**
 * The record of the button that opened a screen for this policy. Once a request has changed the button, the screen
 * keeps what it showed, and has nothing more to send: `isCurrent` is false then.
 */
export const usePressedRecord = (insuranceKey: string, purpose: Purpose, isSent = false) => {
  const dispatch = useAppDispatch();
  const latest = useAppSelector(getAdditionalInfo);
  const pressedKey = useAppSelector(getPressedKey);
  const isRecordLoading = useAppSelector(getInsurancesLoading);
  const areButtonsComing = useAppSelector(areButtonsLoading);
  const areButtonsKnown = useAppSelector(getInsurancesButton) !== undefined;
  const button = useAppSelector((state) => findButton(state, insuranceKey, purpose));
  const hasUser = useAppSelector(getUserInformation) !== undefined;
  const isOnTop = useIsOnTop();
  const { makeRecord } = useActionButton();

  // Only a payment that went through has the buttons loaded anew: one like it is for the next instalment.
  const [isPaid, setIsPaid] = useState(false);
  if (isSent && !button && !isPaid) setIsPaid(true);

  const current = !isPaid && latest?.id === insuranceKey && latest[purpose] ? latest : undefined;
  const [held, setHeld] = useState<AdditionalInfoModel>();
  if (current && current !== held) setHeld(current);
  const record = current ?? (held?.id === insuranceKey ? held : undefined);

  const load = () => {
    if (button) makeRecord(button);
    else dispatch(getInsurancesLoadingAction());
  };

  // Another button was pressed on a screen that has gone since.
  const isTakenOver = latest ? !current : pressedKey !== insuranceKey;
  const mustTakeBack = isOnTop && isTakenOver && !isPaid && hasUser && button !== undefined;
  const takeBack = useEffectEvent(load);
  useEffect(() => {
    if (mustTakeBack) takeBack();
  }, [mustTakeBack]);

  return {
    record,
    isCurrent: current !== undefined && button !== undefined,
    isLoading: isRecordLoading || areButtonsComing || mustTakeBack,
    /** The policy has no such button. */
    isNothingDue: !record && areButtonsKnown && !button,
    load,
  };
};
