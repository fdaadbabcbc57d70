import { isCorvenaEmployee } from '@/access/selectors';
import { useAppSelector } from '@/core/state';
import { useLocalization } from '@/core/texts/useLocalization';
import type { Renewal } from '@/policies/model/pressedButton/renewalRecord';
import { joinHint } from '@/ui/accessibility/joinHint';
import { Images } from '@/ui/images';
import { HighlightedText } from '@/ui/text/HighlightedText';
import { Text } from '@/ui/text/Text';
import { getRenewalPremium } from '../payment/renewalPremium';
import { RenewalPriceBox } from '../payment/RenewalPriceBox';
import { RenewalValidity } from '../payment/RenewalValidity';
import { GradientInfoCard } from './GradientInfoCard';
import { styles } from './proposal.styles';
import { getRenewalText } from './renewalTexts';

interface Props {
  renew: Renewal;
  /** Without it, there is nothing to go on with. */
  onPress?: () => void;
}

/** The policy as it is, for another year. */
export const RenewalProposal = ({ renew, onPress }: Props) => {
  const { expiration, remainingDays, traditional, annualExpiration, codeBlackBox } = renew;
  const { t } = useLocalization();
  const isEmployee = useAppSelector(isCorvenaEmployee);
  const { prize, textPrize = 'insurances.totalPrize' } = getRenewalPremium(renew) ?? {};

  return (
    <>
      <Text accessibilityRole="header" style={styles.title}>
        {t('insurances.renewalProposal')}
      </Text>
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
        price={prize ? `${prize} €` : 'N/D'}
        title={t(textPrize)}
      />
    </>
  );
};
