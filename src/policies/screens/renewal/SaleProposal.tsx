import { useLocalization } from '@/core/texts/useLocalization';
import type { Renewal } from '@/policies/model/pressedButton/renewalRecord';
import { Text } from '@/ui/text/Text';
import { RenewalPriceBox } from '../payment/RenewalPriceBox';
import { RenewalValidity } from '../payment/RenewalValidity';
import { styles } from './proposal.styles';
import { getSaleText } from './renewalTexts';

interface Props {
  renew: Renewal;
  /** Without it, there is nothing to go on with. */
  onPress?: () => void;
}

/** The policy with new conditions. */
export const SaleProposal = ({ renew, onPress }: Props) => {
  const { t } = useLocalization();

  return (
    <>
      <Text accessibilityRole="header" style={styles.title}>
        {t('insurances.saleProposal')}
      </Text>
      <Text style={styles.text}>{getSaleText(renew)}</Text>
      <RenewalPriceBox
        buttonStyle={styles.saleButton}
        buttonTitle={onPress && t('insurances.showProposalDetails')}
        description={<RenewalValidity until={renew.proposalExpiration} />}
        gradient="BLUE"
        onPress={onPress}
        price={renew.proposalPrize || 'N/D'}
        title={t('insurances.totalPrize')}
      />
    </>
  );
};
