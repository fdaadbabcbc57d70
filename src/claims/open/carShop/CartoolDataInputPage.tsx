/*
 * Lets the customer enter the address and name of a car shop by hand. Each change of text goes
 * straight to the claim draft, and the fields show what comes back from it, so the page holds no
 * state of its own.
 */
import { useAppDispatch } from '@/core/state';
import { useLocalization } from '@/core/texts/useLocalization';
import { FlowForm } from '@/ui/flow/FlowForm';
import { CustomInput } from '@/ui/inputs/CustomInput';
import { setOpenAccidentCartoolAddressAction, setOpenAccidentCartoolNameAction } from '../actions';
import type { ClaimPageProps } from '../host/claimPageProps';
import { getCarShopPages } from './carShopPages';

export const CartoolDataInputPage = ({ openAccident, goToNextPage, goToPrevPage }: ClaimPageProps) => {
  const { t } = useLocalization();
  const dispatch = useAppDispatch();
  // Without car shop data both fields are undefined, which keeps the next button disabled, as does
  // a field emptied to ''.
  const { name, address } = openAccident.cartoolData ?? {};

  return (
    <FlowForm
      footer={{
        onBackPress: goToPrevPage,
        // Opens `cartoolDataSummaryCounterpart` for `AccidentType.meAndCounterpart` and
        // `cartoolDataSummary` for other types.
        onNextPress: () => goToNextPage(getCarShopPages(openAccident).recap),
        nextDisabled: !name || !address,
      }}
      title={t('openAccident.car_shop_data')}
    >
      <CustomInput
        autoCapitalize="words"
        id="address"
        nativeOnChangeText={(text) => dispatch(setOpenAccidentCartoolAddressAction(text))}
        title={t('insurances.address')}
        value={address}
      />
      <CustomInput
        autoCapitalize="words"
        id="name"
        nativeOnChangeText={(text) => dispatch(setOpenAccidentCartoolNameAction(text))}
        title={t('openAccident.car_shop_name')}
        value={name}
      />
    </FlowForm>
  );
};
