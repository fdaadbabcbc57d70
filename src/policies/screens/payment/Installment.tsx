import { useState } from 'react';
import { StyleSheet } from 'react-native';
import type { AgencyModel } from '@/access/models/agency';
import { isCorvenaEmployee } from '@/access/selectors';
import { showAmount } from '@/core/formatters/readAmounts';
import type { PressedPolicy, RouteProps } from '@/core/navigation/routeParams';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { useLocalization } from '@/core/texts/useLocalization';
import type { AdditionalInfoModel } from '@/policies/model/additionalInfo/additionalInfo';
import { postInstallmentRequestLoading } from '@/policies/model/renewal/actions';
import { getAttempt } from '@/policies/model/renewal/attempts/selectors';
import { HighlightedText } from '@/ui/text/HighlightedText';
import { fonts } from '@/ui/theme';
import { useAdditionalInfo } from '../additionalInfo/useAdditionalInfo';
import { PaymentNotes } from './PaymentNotes';
import { PaymentPage } from './PaymentPage';
import { RenewalPriceBox } from './RenewalPriceBox';
import { useVoucher } from './useVoucher';
import { VoucherChoice } from './VoucherChoice';

interface Transfer {
  agency: AgencyModel;
  reason: string;
  amount?: string;
}

/** Recipient, IBAN, reason and amount of the transfer, in one sentence. */
const TransferSentence = ({ agency, reason, amount }: Transfer) => {
  const { t } = useLocalization();
  const parts = [
    t('requests.infoInstallmentReferent'),
    `**${agency.countName || 'N/D'}**`,
    t('insurances.iban'),
    `**${agency.iban || t('requests.infoInstallmentNoIban')}**`,
    t('requests.infoInstallmentCausal'),
    `**${reason}**`,
    t('requests.infoInstallmentPremium'),
    `**${showAmount(amount)}**`,
  ];
  return <HighlightedText style={styles.transfer} text={parts.join(' ')} />;
};

const InstalmentOfPolicy = (policy: PressedPolicy) => {
  const { t } = useLocalization();
  const dispatch = useAppDispatch();
  const isEmployee = useAppSelector(isCorvenaEmployee);
  const [sentRecord, setSentRecord] = useState<AdditionalInfoModel>();
  // The attempt is removed once every step is accepted. Until then the customer can retry.
  const isSent = useAppSelector(
    (state) => sentRecord !== undefined && !getAttempt(state, 'instalment', sentRecord),
  );
  const pressed = useAdditionalInfo(policy, 'installment', isSent);
  const { installment, agency } = pressed.record ?? {};
  const premium = installment?.premium;
  const voucher = useVoucher({ ...pressed, kind: 'instalment', premium, isSent });

  const send = () => {
    setSentRecord(pressed.record);
    dispatch(postInstallmentRequestLoading({ refund: voucher.refund }));
  };

  return (
    <PaymentPage
      onSend={send}
      premium={premium}
      pressed={pressed}
      title={t('requests.payInstallment')}
      voucher={voucher}
    >
      {installment && agency && (
        <>
          {voucher.isRefundAvailable && (
            <RenewalPriceBox price={showAmount(premium)} title={t('insurances.totalPrize')} />
          )}
          <VoucherChoice voucher={voucher} />
          {voucher.installmentPrizeZero ? (
            <PaymentNotes notes={['requests.infoInstallmentEmailZero']} />
          ) : (
            <>
              <TransferSentence agency={agency} amount={voucher.discount} reason={installment.causal} />
              <PaymentNotes
                notes={['requests.infoInstallmentEmail', 'requests.infoInstallmentFiveDays']}
                warning={
                  isEmployee ? 'requests.infoInstallmentWarning259' : 'requests.infoInstallmentWarning'
                }
              />
            </>
          )}
        </>
      )}
    </PaymentPage>
  );
};

/** Payment of an instalment by transfer to the policy's agency. */
export const Installment = ({ route: { params } }: RouteProps<'Installment'>) => (
  <InstalmentOfPolicy key={JSON.stringify(params)} {...params} />
);

const styles = StyleSheet.create({ transfer: { fontSize: fonts.h6Size } });
