import { NavigationContext } from '@react-navigation/native';
import { use, useEffect, useEffectEvent, useRef } from 'react';
import { type RootState, useAppSelector } from '@/core/state';
import { useUntilLate } from '@/core/useUntilLate';
import { getTooltipWalkthroughFlowByGroup } from '@/ui/tour/selectors';
import { useIsTourShown } from '@/ui/tour/shownSteps';
import { getIsPossibleTooltipLoading } from './updates/selectors';

/** True while data are loading, because the tour depends on them. */
const isTourPossible = (state: RootState) => {
  if (getIsPossibleTooltipLoading(state)) return true;
  const flow = getTooltipWalkthroughFlowByGroup(state, 'home');
  // Ignore the last step: it is in the menu, which the customer may never open.
  return !!flow && flow.currentStep !== 'homeAccidentOpenAccidentsStep';
};

/** True while a tooltip is on screen or may still open. If `isUrgent`, the latter for `MAX_WAIT` at most. */
const useIsTourAhead = (isUrgent: boolean) => {
  const isShown = useIsTourShown();
  const isPossible = useAppSelector(isTourPossible);
  const isPending = useUntilLate(isPossible && !isShown);
  return isShown || (isUrgent ? isPending : isPossible);
};

/** Calls `show` once per value of `due`, as soon as Home has the focus, and no tour is running. */
export const useShowOnHomeFocus = <Due extends string>(
  due: Due | false | undefined,
  show: (due: Due) => void,
  { isUrgent = false } = {},
) => {
  const navigation = use(NavigationContext);
  const isTourAhead = useIsTourAhead(isUrgent);
  const awaited = !isTourAhead && due;
  const shown = useRef<Due>(undefined);

  const showNow = useEffectEvent(() => {
    if (!awaited || shown.current === awaited || !navigation?.isFocused()) return;
    shown.current = awaited;
    show(awaited);
  });

  useEffect(() => {
    if (!awaited) return;
    showNow();
    return navigation?.addListener('focus', () => showNow());
  }, [awaited, navigation]);
};
