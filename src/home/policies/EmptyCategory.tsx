import type { TextKey } from '@/core/texts/textKey';
import { useLocalization } from '@/core/texts/useLocalization';
import { NoInsuranceCard } from '@/policies/screens/lists/NoInsuranceCard';

interface Offer {
  name: TextKey;
  description: TextKey;
}

const vehicles: Offer = {
  name: 'insurances.car',
  description: 'insurances.missingInsurances.noInsurancesCarDescription',
};

/** By the key of the tab. */
const offers: Partial<Record<string, Offer>> = {
  home: {
    name: 'insurances.home',
    description: 'insurances.missingInsurances.noInsurancesHomeDescription',
  },
  saves: {
    name: 'insurances.saving',
    description: 'insurances.missingInsurances.noInsurancesSavingsDescription',
  },
  complementary: {
    name: 'insurances.complementary',
    description: 'insurances.missingInsurances.noInsurancesComplementaryDescription',
  },
  family: {
    name: 'insurances.family',
    description: 'insurances.missingInsurances.noInsurancesFamilyDescription',
  },
};

/** Offer shown in a category in which the customer has no policy. */
export const EmptyCategory = ({ tab }: { tab: string }) => {
  const { t } = useLocalization();
  const { name, description } = offers[tab] ?? vehicles;

  return (
    <NoInsuranceCard
      description={t(description)}
      subtitle={t('insurances.missingInsurances.knowMore')}
      title={`${t('insurances.missingInsurances.noPolicy')} ${t(name)}`}
      type={tab}
    />
  );
};
