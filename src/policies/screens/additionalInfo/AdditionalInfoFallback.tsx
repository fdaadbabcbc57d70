import { StyleSheet } from 'react-native';
import type { TextKey } from '@/core/texts/textKey';
import { useLocalization } from '@/core/texts/useLocalization';
import { EmptyView } from '@/ui/blocks/EmptyView';
import { Images } from '@/ui/images';
import { ErrorComponent } from '@/ui/loading/ErrorComponent';
import { Shimmer } from '@/ui/loading/Shimmer';

interface Props {
  isNothingDue: boolean;
  /** Text to show if `isNothingDue`. */
  nothingDue?: TextKey;
  isLoading: boolean;
  load: () => void;
}

/**
 * Replaces the content of a renewal or payment screen while its `additionalInfo` is missing: loading, failed,
 * or not due.
 */
export const AdditionalInfoFallback = ({
  isNothingDue,
  nothingDue = 'common.modals.payments_not_available',
  isLoading,
  load,
}: Props) => {
  const { t } = useLocalization();

  if (isNothingDue) return <EmptyView icon={Images.ic_coupon} text={t(nothingDue)} />;
  if (!isLoading) return <ErrorComponent onPress={load} />;
  return [styles.amount, styles.text, styles.text].map((style, index) => (
    <Shimmer key={index} style={style} />
  ));
};

const styles = StyleSheet.create({
  amount: { height: 170, borderRadius: 8 },
  text: { height: 66, borderRadius: 8 },
});
