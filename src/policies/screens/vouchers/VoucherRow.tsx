import { StyleSheet, View } from 'react-native';
import { showAmount } from '@/core/formatters/readAmounts';
import { useLocalization } from '@/core/texts/useLocalization';
import { isNothingLeft } from '@/policies/model/refunds/calculateDiscount';
import type { RefundModel } from '@/policies/model/refunds/refund';
import { Text } from '@/ui/text/Text';
import { colors, fonts, greyText } from '@/ui/theme';

interface Props {
  voucher: RefundModel;
  /** Can be used at an agency only. */
  special: boolean;
}

/** Reads the year from a title such as "Bonivel RI24". */
const getYear = (title = '') => /RI(\d\d)\b/.exec(title)?.[1];

/** A voucher with its original and remaining amount. */
export const VoucherRow = ({ voucher, special }: Props) => {
  const { t } = useLocalization();
  const amount = showAmount(voucher.amount);
  const remainingAmount = showAmount(voucher.remainingAmount);
  const year = getYear(voucher.offerTitle);
  const accumulated = year && `${t('requests.refund.accumulated_in')}20${year}`;
  const residue = t('requests.refund.residue_available');
  const label = [accumulated, amount, residue, remainingAmount];

  return (
    <View accessibilityLabel={label.filter(Boolean).join(' ')} accessible role="group" style={styles.row}>
      {special ? (
        <View style={styles.whole}>
          <Text style={[greyText, styles.bold]}>{`${t('requests.refund.voucher_value')}${amount}`}</Text>
          <Text style={greyText}>
            {`${t('requests.refund.still_have_left')}${remainingAmount}${t('requests.refund.using_in_agency')}`}
          </Text>
        </View>
      ) : (
        <>
          <View>
            {accumulated && <Text style={greyText}>{accumulated}</Text>}
            <Text style={[greyText, isNothingLeft(voucher.remainingAmount) && styles.spent]}>{amount}</Text>
          </View>
          <Text style={[greyText, styles.bold]}>{`${residue}\n${remainingAmount}`}</Text>
        </>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'flex-end',
    justifyContent: 'space-between',
    columnGap: 16,
  },
  whole: { flex: 1 },
  bold: { color: colors.blue_corvena, fontFamily: fonts.bold },
  spent: { textDecorationLine: 'line-through' },
});
