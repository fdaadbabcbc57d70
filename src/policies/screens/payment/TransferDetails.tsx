import type { AgencyModel } from '@/access/models/agency';
import { CopyEventActionSpecifierType } from '@/core/analytics/insurance';
import { showAmount } from '@/core/formatters/readAmounts';
import { useLocalization } from '@/core/texts/useLocalization';
import { TransferField } from './TransferField';

const { beneficiary, iban, causal, tranfer } = CopyEventActionSpecifierType;

interface Props {
  agency: AgencyModel;
  amount?: string;
  reason: string;
  /** True if a voucher pays part of the premium. */
  isReduced: boolean;
  onCopy: (kind: CopyEventActionSpecifierType) => void;
}

/** Bank details of a transfer to the agency, each with a button to copy it. */
export const TransferDetails = ({ agency, amount, reason, isReduced, onCopy }: Props) => {
  const { t } = useLocalization();

  return (
    <>
      <TransferField
        description={isReduced ? t('requests.refund.transfer_refund_description') : undefined}
        label={t('requests.refund.transfer_amount')}
        numLines={1}
        onCopy={() => onCopy(tranfer)}
        shown={showAmount(amount)}
        value={amount}
      />
      <TransferField
        label={t('requests.refund.beneficiary_name')}
        missing="N/D"
        numLines={2}
        onCopy={() => onCopy(beneficiary)}
        value={agency.countName}
      />
      <TransferField
        label={t('insurances.iban')}
        missing={t('requests.infoInstallmentNoIban')}
        numLines={2}
        onCopy={() => onCopy(iban)}
        value={agency.iban}
      />
      <TransferField
        label={t('insurances.causal')}
        numLines={3}
        onCopy={() => onCopy(causal)}
        value={reason}
      />
    </>
  );
};
