import { NavigationContext } from '@react-navigation/native';
import { use, useEffect, useRef } from 'react';
import gift from '@/assets/animations/gift.json';
import { navigateTo } from '@/core/navigation/navigator';
import { Screens } from '@/core/navigation/screens';
import { type RootState, useAppDispatch, useAppSelector } from '@/core/state';
import { getTooltipWalkthroughFlowByGroup } from '@/ui/tour/selectors';
import { setAdStatusByCodeLoadingAction } from '../loyalty/actions';
import { AdCodes } from '../loyalty/models/ad';
import { getAdByCode } from '../loyalty/selectors';
import { getIsPossibleTooltipLoading } from '../updates/selectors';

/** Its last step stands in the menu, where the customer may never go. */
const isOnTour = (state: RootState) => {
  const flow = getTooltipWalkthroughFlowByGroup(state, 'home');
  return !!flow && flow.currentStep !== 'homeAccidentOpenAccidentsStep';
};

/** Whether there is a tour is known once everything has loaded. */
const isGiftReady = (state: RootState) =>
  !!getAdByCode(state, AdCodes.gift)?.activeByDefault &&
  !getIsPossibleTooltipLoading(state) &&
  !isOnTour(state);

/** Shows the gift of this login, once, as soon as Home is in front and nothing else takes the attention there. */
export const useGift = () => {
  const dispatch = useAppDispatch();
  const navigation = use(NavigationContext);
  const isReady = useAppSelector(isGiftReady);
  const isShown = useRef(false);

  useEffect(() => {
    if (!isReady) return;
    const onPress = () => void dispatch(setAdStatusByCodeLoadingAction(AdCodes.gift));
    const show = () => {
      if (isShown.current) return;
      isShown.current = true;
      navigateTo(Screens.lottieAnimation, { source: gift, onPress });
    };
    if (navigation?.isFocused()) show();
    return navigation?.addListener('focus', show);
  }, [isReady, navigation, dispatch]);
};
