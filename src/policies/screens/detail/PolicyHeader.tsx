import { useAppSelector } from '@/core/state';
import { useLocalization } from '@/core/texts/useLocalization';
import type { InsuranceDetailModel } from '@/policies/model/detail/insuranceDetail';
import { getInsuranceButton } from '@/policies/model/selectors/policyButton';
import { getInsuranceDetail } from '@/policies/model/selectors/slice';
import { Accordion } from '@/ui/blocks/Accordion';
import { HeaderTitle } from '@/ui/header/HeaderTitle';
import { Images } from '@/ui/images';
import { colors } from '@/ui/theme';
import { getHeaderRows, getVehicleRows } from './headerRows';
import { InfoRows } from './InfoRows';

/** Name of the policy and what it insures. */
export const PolicyHeader = ({ policy }: { policy: InsuranceDetailModel }) => {
  const { t } = useLocalization();
  const button = useAppSelector(getInsuranceButton);
  const { loadingRefresh: isRefreshing = false } = useAppSelector(getInsuranceDetail);
  const vehicles = getVehicleRows(policy);

  return (
    <>
      <HeaderTitle
        colorImage={{ backgroundColor: colors.blue_web }}
        image={Images[policy.icon]}
        imageStyle={{ width: 32, height: 32 }}
        style={{ paddingHorizontal: 0 }}
        text={policy.name}
        textStyle={{ color: colors.blue_corvena }}
      />
      <InfoRows rows={getHeaderRows(policy, { button, isRefreshing })} />
      {vehicles.length > 0 && (
        <Accordion
          title={`${t('insurances.see_yours')} ${policy.numberOfPlates} ${t('insurances.insured_vehicles')}`}
        >
          <InfoRows rows={vehicles} />
        </Accordion>
      )}
    </>
  );
};
