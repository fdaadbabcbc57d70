import { NavigationContext } from '@react-navigation/native';
import { use, useEffect, useEffectEvent, useRef } from 'react';
import { type RootState, useAppSelector } from '@/core/state';
import { getTooltipWalkthroughFlowByGroup } from '@/ui/tour/selectors';

/** Its last step stands in the menu, where the customer may never go. */
const isOnTour = (state: RootState) => {
  const flow = getTooltipWalkthroughFlowByGroup(state, 'home');
  return !!flow && flow.currentStep !== 'homeAccidentOpenAccidentsStep';
};

/** Shows what is due, once, as soon as Home is in front and no tour goes on there. */
export const useWhenInFront = (due: string | undefined, show: (due: string) => void) => {
  const navigation = use(NavigationContext);
  const isTouring = useAppSelector(isOnTour);
  const awaited = isTouring ? undefined : due;
  const shown = useRef<string>(undefined);

  const showNow = useEffectEvent(() => {
    if (!awaited || shown.current === awaited || navigation?.isFocused() === false) return;
    shown.current = awaited;
    show(awaited);
  });

  useEffect(() => {
    if (!awaited) return;
    showNow();
    return navigation?.addListener('focus', () => showNow());
  }, [awaited, navigation]);
};
