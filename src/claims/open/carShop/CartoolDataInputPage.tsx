import { AccidentType } from '@/core/kinds/accidentType';
import { useAppDispatch } from '@/core/state';
import { useLocalization } from '@/core/texts/useLocalization';
import { FlowForm } from '@/ui/flow/FlowForm';
import { CustomInput } from '@/ui/inputs/CustomInput';
import { setOpenAccidentCartoolAddressAction, setOpenAccidentCartoolNameAction } from '../actions';
import type { ClaimPageProps } from '../host/claimPageProps';
import { OpenAccidentsPages } from '../models/pages';

/** The car shop that the customer knows. */
export const CartoolDataInputPage = ({ openAccident, goToNextPage, goToPrevPage }: ClaimPageProps) => {
  const { t } = useLocalization();
  const dispatch = useAppDispatch();
  const { accidentType, cartoolData: { name, address } = {} } = openAccident;

  return (
    <FlowForm
      footer={{
        onBackPress: goToPrevPage,
        onNextPress: () =>
          goToNextPage(
            accidentType === AccidentType.meAndCounterpart
              ? OpenAccidentsPages.cartoolDataSummaryCounterpart
              : OpenAccidentsPages.cartoolDataSummary,
          ),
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
