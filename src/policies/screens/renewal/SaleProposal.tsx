import { StyleSheet } from 'react-native';
import { showAmount } from '@/core/formatters/readAmounts';
import { useLocalization } from '@/core/texts/useLocalization';
import type { Renewal } from '@/policies/model/additionalInfo/renewalRecord';
import { Text } from '@/ui/text/Text';
import { colors, fonts } from '@/ui/theme';
import { RenewalPriceBox } from '../payment/RenewalPriceBox';
import { RenewalValidity } from '../payment/RenewalValidity';
import { ProposalTitle } from './ProposalTitle';
import { getSaleText } from './renewalTexts';

interface Props {
  renew: Renewal;
  isFirst: boolean;
  /** Without `onPress` there is no button. */
  onPress?: () => void;
}

/** Renewal of the policy with new conditions. */
export const SaleProposal = ({ renew, isFirst, onPress }: Props) => {
  const { t } = useLocalization();

  return (
    <>
      <ProposalTitle isFirst={isFirst}>{t('insurances.saleProposal')}</ProposalTitle>
      <Text style={styles.text}>{getSaleText(renew)}</Text>
      <RenewalPriceBox
        buttonStyle={styles.button}
        buttonTitle={onPress && t('insurances.showProposalDetails')}
        description={<RenewalValidity until={renew.proposalExpiration} />}
        gradient="BLUE"
        onPress={onPress}
        price={renew.proposalPrize ? showAmount(renew.proposalPrize) : 'N/D'}
        title={t('insurances.totalPrize')}
      />
    </>
  );
};

const styles = StyleSheet.create({
  text: { color: colors.black, fontFamily: fonts.regular, fontSize: fonts.h6Size },
  button: { backgroundColor: colors.blue_web },
});
