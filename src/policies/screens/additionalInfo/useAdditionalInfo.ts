import { useEffect, useEffectEvent, useState } from 'react';
import { getUserInformation } from '@/access/selectors';
import type { PressedPolicy } from '@/core/navigation/routeParams';
import { useIsOnTop } from '@/core/navigation/useIsOnTop';
import { type RootState, useAppDispatch, useAppSelector } from '@/core/state';
import { isDeepEqual } from '@/core/isDeepEqual';
import { getInsurancesLoadingAction } from '@/policies/model/actions';
import { type ButtonInfo, getButtonId } from '@/policies/model/cards/insuranceButton';
import { type AdditionalInfoModel, isMadeFrom } from '@/policies/model/additionalInfo/additionalInfo';
import {
  areButtonsLoading,
  getAdditionalInfo,
  getInsurances,
  getInsurancesButton,
  getInsurancesLoading,
  getPressedButton,
} from '@/policies/model/selectors/slice';
import {
  BTT_CHIEDI_RINNOVO,
  BTT_PAGA_RATA,
  BTT_RINNOVO,
  BTT_RINNOVO_MEF,
} from '@/policies/model/vocabulary/buttonTypes';
import { useActionButton } from './useActionButton';

/** Purposes of the screens, with the button types that open them. */
const purposes = {
  ask: [BTT_CHIEDI_RINNOVO],
  renew: [BTT_RINNOVO, BTT_RINNOVO_MEF],
  installment: [BTT_PAGA_RATA],
};

type Purpose = keyof typeof purposes;

/** True if this is the button that has opened the screen. */
const isWanted = ({ button }: PressedPolicy, purpose: Purpose, info: ButtonInfo) =>
  purposes[purpose].includes(info.type) && (!button || isDeepEqual(getButtonId(info), button));

/** The policy's page and its card may have different buttons. */
const findButton = (state: RootState, policy: PressedPolicy, purpose: Purpose) => {
  const { insuranceKey } = policy;
  const card = getInsurances(state).find(({ id }) => id === insuranceKey);
  return [getInsurancesButton(state)?.[insuranceKey], card?.button].find(
    (button) => button && isWanted(policy, purpose, button.info),
  );
};

/**
 * The `additionalInfo` that a renewal or payment screen works with; loaded again if another policy's has
 * replaced it. `isCurrent` is false while the buttons reload and after a successful request: the screen still
 * shows the data, but can't send it.
 */
export const useAdditionalInfo = (policy: PressedPolicy, purpose: Purpose, isSent = false) => {
  const dispatch = useAppDispatch();
  const latest = useAppSelector(getAdditionalInfo);
  const pressed = useAppSelector(getPressedButton);
  const isRecordLoading = useAppSelector(getInsurancesLoading);
  const areButtonsPending = useAppSelector(areButtonsLoading);
  const areButtonsKnown = useAppSelector(getInsurancesButton) !== undefined;
  const button = useAppSelector((state) => findButton(state, policy, purpose));
  const hasUser = useAppSelector(getUserInformation) !== undefined;
  const isOnTop = useIsOnTop();
  const { loadAdditionalInfo } = useActionButton();

  // After a successful payment, even an identical button may belong to the next instalment.
  const isOffered = button !== undefined && !isSent;
  const current = isOffered && isMadeFrom(latest, button) ? latest : undefined;
  const [lastShown, setLastShown] = useState<AdditionalInfoModel>();
  if (current && current !== lastShown) setLastShown(current);
  const isLastShownWanted =
    lastShown?.id === policy.insuranceKey && isWanted(policy, purpose, lastShown.info);
  const record = current ?? (isLastShownWanted ? lastShown : undefined);

  const load = () => {
    if (button) loadAdditionalInfo(button);
    else dispatch(getInsurancesLoadingAction());
  };

  // Another screen has replaced the `additionalInfo`, or a reload has changed this button.
  const isOutdated = isOnTop && hasUser && isOffered && !isMadeFrom(latest ?? pressed, button);
  const reload = useEffectEvent(load);
  useEffect(() => {
    if (isOutdated) reload();
  }, [isOutdated]);

  return {
    record,
    isCurrent: current !== undefined,
    isLoading: isRecordLoading || areButtonsPending || isOutdated,
    /** True if the policy doesn't have this button. */
    isNothingDue: !record && areButtonsKnown && !button,
    load,
  };
};
