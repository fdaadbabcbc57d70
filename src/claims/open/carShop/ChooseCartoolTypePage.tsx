/*
 * Asks how the customer wants to pick a car shop and stores the answer in the draft. The choice
 * also decides the way on: a trusted shop is looked up on a separate search screen, the customer's
 * own shop is typed in on the input page, and choosing later skips to the claim's summary.
 */
import { navigateTo } from '@/core/navigation/navigator';
import { Screens } from '@/core/navigation/screens';
import { useAppDispatch } from '@/core/state';
import { useLocalization } from '@/core/texts/useLocalization';
import { Images } from '@/ui/images';
import { Text } from '@/ui/text/Text';
import { greyText } from '@/ui/theme';
import {
  setOpenAccidentCartoolAddressAction,
  setOpenAccidentCartoolNameAction,
  setOpenAccidentCartoolTypeAction,
} from '../actions';
import type { ClaimPageProps } from '../host/claimPageProps';
import { CartoolType } from '../models/kinds';
import { OpenAccidentsPages } from '../models/pages';
import { OptionPage } from '../OptionPage';
import { getCarShopPages } from './carShopPages';

export const ChooseCartoolTypePage = ({ openAccident, goToNextPage, goToPrevPage }: ClaimPageProps) => {
  const { t } = useLocalization();
  const dispatch = useAppDispatch();
  const { cartoolData } = openAccident;

  // Name and address belong to the type they were entered for, so another type clears them, while
  // choosing the same type again keeps them. Going from `trustedCarShop` with a name and address
  // to `myCarShop` leaves only the new type.
  const choose = (type: CartoolType) => {
    if (type !== cartoolData?.type) {
      // Called without a value, these creators clear their field.
      dispatch(setOpenAccidentCartoolNameAction());
      dispatch(setOpenAccidentCartoolAddressAction());
    }
    dispatch(setOpenAccidentCartoolTypeAction(type));
  };

  // The search screen stores the shop itself and then calls `cartoolSelected`, so the pager moves
  // on only after a shop was confirmed. Closing the search without a choice leaves the customer on
  // this page.
  const search = () =>
    navigateTo(Screens.openAccidentSearchCartool, {
      cartoolSelected: () => goToNextPage(OpenAccidentsPages.cartoolDataSummaryCounterpart),
    });

  return (
    <OptionPage
      chosen={cartoolData?.type}
      goToNextPage={goToNextPage}
      goToPrevPage={goToPrevPage}
      onChoose={choose}
      options={[
        {
          id: CartoolType.trustedCarShop,
          title: t(CartoolType.trustedCarShop),
          description: t('openAccident.choose_cartool_type_trust_description'),
          icon: Images.ic_suggerito,
          next: search,
        },
        {
          id: CartoolType.myCarShop,
          title: t(CartoolType.myCarShop),
          description: t('openAccident.choose_cartool_type_mine_description'),
          next: getCarShopPages(openAccident).input,
        },
        {
          id: CartoolType.chooseLater,
          title: t(CartoolType.chooseLater),
          description: t('openAccident.choose_cartool_type_pick_later_on_description'),
          // Goes past the input and recap pages, as there is no shop to describe yet.
          next: () => navigateTo(Screens.openAccidentSummary),
        },
      ]}
      title={t('openAccident.choose_cartool')}
    >
      <Text style={greyText}>{t('openAccident.cartool_type_info')}</Text>
    </OptionPage>
  );
};
