import { StyleSheet } from 'react-native';
import { isCorvenaEmployee } from '@/access/selectors';
import { showAmount } from '@/core/formatters/readAmounts';
import { useAppSelector } from '@/core/state';
import { useLocalization } from '@/core/texts/useLocalization';
import { useToday } from '@/core/useClock';
import { getRenewalPremium } from '@/policies/model/additionalInfo/renewalPremium';
import type { Renewal } from '@/policies/model/additionalInfo/renewalRecord';
import { differenceBetween } from '@/policies/model/rules/days';
import { joinHint } from '@/ui/accessibility/joinHint';
import { Images } from '@/ui/images';
import { HighlightedText } from '@/ui/text/HighlightedText';
import { Text } from '@/ui/text/Text';
import { colors, fonts } from '@/ui/theme';
import { RenewalPriceBox } from '../payment/RenewalPriceBox';
import { RenewalValidity } from '../payment/RenewalValidity';
import { GradientInfoCard } from './GradientInfoCard';
import { ProposalTitle } from './ProposalTitle';
import { getRenewalText } from './renewalTexts';

interface Props {
  renew: Renewal;
  /** Without `onPress` there is no button. */
  onPress?: () => void;
}

/** Renewal of the policy without changes. */
export const RenewalProposal = ({ renew, onPress }: Props) => {
  const { expiration, deadline, traditional, annualExpiration, codeBlackBox } = renew;
  const { t } = useLocalization();
  const remainingDays = differenceBetween(useToday(), deadline);
  const isEmployee = useAppSelector(isCorvenaEmployee);
  const { prize, textPrize = 'insurances.totalPrize' } = getRenewalPremium(renew) ?? {};

  return (
    <>
      <ProposalTitle isFirst>{t('insurances.renewalProposal')}</ProposalTitle>
      {!Number.isNaN(remainingDays) && (
        <GradientInfoCard
          description={`${t('insurances.youHaveOnly')} ${remainingDays} ${t('insurances.toRenewOrBuyNew')}`}
          image={Images.ic_auto_sostitutiva}
          title={`${t('insurances.policyWillExpire')}: ${expiration}`}
        />
      )}
      <HighlightedText
        style={styles.text}
        text={t(isEmployee ? 'insurances.activeUntil259' : 'insurances.activeUntil')}
      />
      <Text style={styles.text}>{getRenewalText(renew)}</Text>
      <RenewalPriceBox
        accessibilityHint={joinHint(t('accessibility.navigate_to'), t('accessibility.payment_renewal'))}
        buttonTitle={
          onPress && t(traditional ? 'insurances.show_payment_detail' : 'insurances.showProposalDetails')
        }
        description={<RenewalValidity hasBlackBox={Boolean(codeBlackBox)} until={annualExpiration} />}
        onPress={onPress}
        price={prize ? showAmount(prize) : 'N/D'}
        title={t(textPrize)}
      />
    </>
  );
};

const styles = StyleSheet.create({
  text: { color: colors.black, fontFamily: fonts.regular, fontSize: fonts.h6Size },
});
