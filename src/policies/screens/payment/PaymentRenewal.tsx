import { isCorvenaEmployee } from '@/access/selectors';
import { Analytics } from '@/core/analytics/analytics';
import type { CopyEventActionSpecifierType } from '@/core/analytics/insurance';
import { showAmount } from '@/core/formatters/readAmounts';
import { closeRoute } from '@/core/navigation/navigator';
import type { RouteProps } from '@/core/navigation/routeParams';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { useLocalization } from '@/core/texts/useLocalization';
import { getRenewalPremium } from '@/policies/model/additionalInfo/renewalPremium';
import { sendMngQuotationLoading } from '@/policies/model/renewal/actions';
import { getInsuranceDetailData } from '@/policies/model/selectors/slice';
import { useAdditionalInfo } from '../additionalInfo/useAdditionalInfo';
import { PaymentNotes } from './PaymentNotes';
import { PaymentPage } from './PaymentPage';
import { RenewalPriceBox } from './RenewalPriceBox';
import { RenewalValidity } from './RenewalValidity';
import { TransferDetails } from './TransferDetails';
import { useVoucher } from './useVoucher';
import { VoucherChoice } from './VoucherChoice';

/** Renewal of a policy by transfer to its agency. */
export const PaymentRenewal = ({ route: { key, params } }: RouteProps<'PaymentRenewal'>) => {
  const { insuranceKey } = params;
  const { t } = useLocalization();
  const dispatch = useAppDispatch();
  const isEmployee = useAppSelector(isCorvenaEmployee);
  const detail = useAppSelector(getInsuranceDetailData);
  const pressed = useAdditionalInfo(params, 'renew');
  const { renew, agency } = pressed.record ?? {};
  const { prize, textPrize } = (renew && getRenewalPremium(renew)) ?? {};
  const voucher = useVoucher({ ...pressed, kind: 'renewal', premium: prize });

  const logCopy = (kind: CopyEventActionSpecifierType) => {
    if (!renew?.annualPrize || detail?.key !== insuranceKey || !detail.annualPrize) return;
    const { annualPrize } = detail;
    Analytics.insurance.onSaleRenewalCopyEventPress(
      insuranceKey,
      annualPrize,
      renew.annualPrize,
      kind,
      dispatch,
    );
  };

  return (
    <PaymentPage
      onClose={() => closeRoute(key)}
      onSend={() => dispatch(sendMngQuotationLoading({ quotation: false, refund: voucher.refund }))}
      premium={prize}
      pressed={pressed}
      title={t('insurances.paymentBank')}
      voucher={voucher}
    >
      {renew && agency && textPrize && (
        <>
          <RenewalPriceBox
            description={
              <RenewalValidity hasBlackBox={Boolean(renew.codeBlackBox)} until={renew.annualExpiration} />
            }
            price={showAmount(prize)}
            title={t(textPrize)}
          />
          <VoucherChoice description={<RenewalValidity until={renew.annualExpiration} />} voucher={voucher} />
          {voucher.installmentPrizeZero ? (
            <PaymentNotes notes={['loyalties.mailDescriptionZero']} />
          ) : (
            <>
              <TransferDetails
                agency={agency}
                amount={voucher.discount}
                isReduced={voucher.isUsed}
                onCopy={logCopy}
                reason={renew.causal}
              />
              <PaymentNotes
                notes={['loyalties.mailDescription']}
                warning={
                  isEmployee ? 'loyalties.mailDescriptionWarning259' : 'loyalties.mailDescriptionWarning'
                }
              />
            </>
          )}
        </>
      )}
    </PaymentPage>
  );
};
