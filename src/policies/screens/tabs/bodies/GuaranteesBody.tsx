import { Analytics } from '@/core/analytics/analytics';
import { capitalizeFirstLetter } from '@/core/formatters/texts';
import { navigateTo } from '@/core/navigation/navigator';
import { Screens } from '@/core/navigation/screens';
import { useLocalization } from '@/core/texts/useLocalization';
import type { InsuranceGuaranteeModel } from '@/policies/model/guarantees/insuranceGuarantee';
import { Images } from '@/ui/images';
import type { DetailTab } from '../model/detailTab';
import { BodyTitle } from './BodyTitle';
import { WarrantyRow } from './WarrantyRow';

interface Props {
  guarantees: DetailTab<'guarantees'>['data'];
}

const open = ({ name, icon, info }: InsuranceGuaranteeModel) => {
  Analytics.insurance.setGuarantee(name);
  navigateTo(Screens.warrantyDetail, { name, icon, info });
};

/** Guarantees of a policy, grouped by plate if it insures several cars. */
export const GuaranteesBody = ({ guarantees }: Props) => {
  const { t } = useLocalization();

  return guarantees.flatMap(({ plate, values }) => [
    guarantees.length > 1 && (
      <BodyTitle key={plate}>{`${capitalizeFirstLetter(t('insurances.plate'))} - ${plate}`}</BodyTitle>
    ),
    ...values.map((guarantee, index) => (
      <WarrantyRow
        imageUrl={Images[guarantee.icon]}
        key={`${plate} ${index}`}
        onPress={() => open(guarantee)}
        title={guarantee.name}
      />
    )),
  ]);
};
