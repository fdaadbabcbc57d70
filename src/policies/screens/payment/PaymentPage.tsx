import type { ReactNode } from 'react';
import { useLocalization } from '@/core/texts/useLocalization';
import { CustomButton } from '@/ui/buttons/CustomButton';
import { FormPage } from '@/ui/layout/FormPage';
import { AdditionalInfoFallback } from '../additionalInfo/AdditionalInfoFallback';
import type { useAdditionalInfo } from '../additionalInfo/useAdditionalInfo';
import type { useVoucher } from './useVoucher';

interface Props {
  title: string;
  onClose?: () => void;
  pressed: ReturnType<typeof useAdditionalInfo>;
  /** Missing if the app doesn't know the amount. */
  premium?: string;
  voucher: ReturnType<typeof useVoucher>;
  onSend: () => void;
  children: ReactNode;
}

/** Page of a payment by transfer. Needs the agency, which has the bank account. */
export const PaymentPage = ({ title, onClose, pressed, premium, voucher, onSend, children }: Props) => {
  const { record, isCurrent, isLoading, isNothingDue, load } = pressed;
  const { t } = useLocalization();
  const isUnpayable = isNothingDue || (record !== undefined && !premium);
  const isReady = !isUnpayable && record?.agency !== undefined;

  return (
    <FormPage
      footer={
        isReady &&
        isCurrent && (
          <CustomButton
            disabled={voucher.disableButton || voucher.isLoading}
            load={voucher.isLoading}
            onPress={onSend}
            title={t('requests.sendEmailBrief')}
          />
        )
      }
      onClose={onClose}
      title={title}
    >
      {isReady ? (
        children
      ) : (
        <AdditionalInfoFallback isLoading={isLoading} isNothingDue={isUnpayable} load={load} />
      )}
    </FormPage>
  );
};
