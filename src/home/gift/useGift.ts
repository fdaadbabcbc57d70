import gift from '@/assets/animations/gift.json';
import { navigateTo } from '@/core/navigation/navigator';
import { Screens } from '@/core/navigation/screens';
import { type RootState, useAppDispatch, useAppSelector } from '@/core/state';
import { setAdStatusByCodeLoadingAction } from '../loyalty/actions';
import { AdCodes } from '../loyalty/models/ad';
import { getAdByCode } from '../loyalty/selectors';
import { useShowOnHomeFocus } from '../useShowOnHomeFocus';

const isGiftThere = (state: RootState) => !!getAdByCode(state, AdCodes.gift)?.activeByDefault;

/** Shows the gift for this login, once. */
export const useGift = () => {
  const dispatch = useAppDispatch();

  useShowOnHomeFocus(useAppSelector(isGiftThere) && AdCodes.gift, (code) =>
    navigateTo(Screens.lottieAnimation, {
      source: gift,
      onPress: () => void dispatch(setAdStatusByCodeLoadingAction(code)),
    }),
  );
};
