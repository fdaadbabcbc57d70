import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { useLocalization } from '@/core/texts/useLocalization';
import { EmptyView } from '@/ui/blocks/EmptyView';
import { CustomButton } from '@/ui/buttons/CustomButton';
import { Images } from '@/ui/images';
import { FormPage } from '@/ui/layout/FormPage';
import { ErrorComponent } from '@/ui/loading/ErrorComponent';
import { Shimmer } from '@/ui/loading/Shimmer';
import type { usePressedRecord } from './usePressedRecord';

interface Props {
  title: string;
  onClose?: () => void;
  pressed: ReturnType<typeof usePressedRecord>;
  /** Missing where the app doesn't know what is to be paid. */
  premium?: string;
  isSendable: boolean;
  onSend: () => void;
  children: ReactNode;
}

/** A payment by transfer, which needs to know the agency that is paid. */
export const PaymentPage = ({ title, onClose, pressed, premium, isSendable, onSend, children }: Props) => {
  const { record, isCurrent, isLoading, isNothingDue, load } = pressed;
  const { t } = useLocalization();
  const isUnpayable = isNothingDue || (record !== undefined && !premium);
  const isReady = !isUnpayable && record?.agency !== undefined;

  const standIn = () => {
    if (isUnpayable)
      return <EmptyView icon={Images.ic_coupon} text={t('common.modals.payments_not_available')} />;
    if (!isLoading) return <ErrorComponent onPress={load} />;
    return [styles.amount, styles.text, styles.text].map((style, index) => (
      <Shimmer key={index} style={style} />
    ));
  };

  return (
    <FormPage
      footer={
        isReady &&
        isCurrent && (
          <CustomButton disabled={!isSendable} onPress={onSend} title={t('requests.sendEmailBrief')} />
        )
      }
      onClose={onClose}
      title={title}
    >
      {isReady ? children : standIn()}
    </FormPage>
  );
};

const styles = StyleSheet.create({
  amount: { height: 170, borderRadius: 8 },
  text: { height: 66, borderRadius: 8 },
});
