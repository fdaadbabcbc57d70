import { NavigationContext } from '@react-navigation/native';
import { use, useEffect, useEffectEvent, useRef } from 'react';
import { type RootState, useAppSelector } from '@/core/state';
import { getTooltipWalkthroughFlowByGroup } from '@/ui/tour/selectors';
import { getIsPossibleTooltipLoading } from './updates/selectors';

/** Whether there is a tour is known once everything has loaded. */
const mayBeTouring = (state: RootState) => {
  if (getIsPossibleTooltipLoading(state)) return true;
  const flow = getTooltipWalkthroughFlowByGroup(state, 'home');
  // Its last step stands in the menu, where the customer may never go.
  return !!flow && flow.currentStep !== 'homeAccidentOpenAccidentsStep';
};

/** Shows what is due, once, as soon as Home is in front and nothing else takes the attention there. */
export const useShowOnHomeFocus = <Due extends string>(
  due: Due | false | undefined,
  show: (due: Due) => void,
) => {
  const navigation = use(NavigationContext);
  const awaited = !useAppSelector(mayBeTouring) && due;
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
