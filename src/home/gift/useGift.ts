import gift from '@/assets/animations/gift.json';
import { navigateTo } from '@/core/navigation/navigator';
import { Screens } from '@/core/navigation/screens';
import { type RootState, useAppDispatch, useAppSelector } from '@/core/state';
import { setAdStatusByCodeLoadingAction } from '../loyalty/actions';
import { AdCodes } from '../loyalty/models/ad';
import { getAdByCode } from '../loyalty/selectors';
import { getIsPossibleTooltipLoading } from '../updates/selectors';
import { useWhenInFront } from '../useWhenInFront';

/** Whether there is a tour is known once everything has loaded. */
const isGiftReady = (state: RootState) =>
  !!getAdByCode(state, AdCodes.gift)?.activeByDefault && !getIsPossibleTooltipLoading(state);

/** Shows the gift of this login, once. */
export const useGift = () => {
  const dispatch = useAppDispatch();

  useWhenInFront(useAppSelector(isGiftReady) && AdCodes.gift, (code) =>
    navigateTo(Screens.lottieAnimation, {
      source: gift,
      onPress: () => void dispatch(setAdStatusByCodeLoadingAction(code)),
    }),
  );
};
