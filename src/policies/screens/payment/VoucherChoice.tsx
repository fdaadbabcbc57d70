import type { ReactElement } from 'react';
import { Image, StyleSheet } from 'react-native';
import { partnerSites } from '@/core/configuration/partnerSites';
import { addDotToPrice } from '@/core/formatters/amounts';
import { showAmount } from '@/core/formatters/readAmounts';
import { openUrl } from '@/core/links/openUrl';
import { useLocalization } from '@/core/texts/useLocalization';
import { Images } from '@/ui/images';
import { ErrorComponent, type ErrorComponentType } from '@/ui/loading/ErrorComponent';
import { Shimmer } from '@/ui/loading/Shimmer';
import { CustomPicker } from '@/ui/pickers/CustomPicker';
import { Touchable } from '@/ui/press/Touchable';
import { Text } from '@/ui/text/Text';
import { colors, fonts } from '@/ui/theme';
import { RefundCheckbox } from './RefundCheckbox';
import { RenewalPriceBox } from './RenewalPriceBox';
import type { useVoucher } from './useVoucher';

interface Props {
  voucher: ReturnType<typeof useVoucher>;
  /** Shown below the amount due. */
  description?: ReactElement;
}

/** Selects the amount of vouchers to use for a payment. Shows the amount due and the vouchers that remain. */
export const VoucherChoice = ({ voucher, description }: Props) => {
  const { isUsed, isChosen, isFixed, selectedDiscount, discount } = voucher;
  const { t } = useLocalization();
  const total = addDotToPrice(voucher.total);
  const left = addDotToPrice(voucher.remainingDiscount);
  const available = t('requests.refund.available_voucher');

  const renderFallback = (type: ErrorComponentType) =>
    voucher.isLoading ? (
      <Shimmer style={styles.skeleton} />
    ) : (
      <ErrorComponent onPress={voucher.retry} type={type} />
    );

  if (!voucher.isRefundAvailable) return voucher.hasFailed ? renderFallback('vouchers') : null;

  return (
    <>
      <RefundCheckbox disabled={isFixed} isActive={isUsed} onPress={voucher.onRefundCheckboxClick} />
      <Touchable
        accessibilityLabel={t('services.towTruck.discoverMore')}
        accessibilityRole="link"
        onPress={() => openUrl(partnerSites.vouchers)}
        style={styles.link}
      >
        <Text style={styles.linkText}>{t('services.towTruck.discoverMore')}</Text>
        <Image source={Images.ic_open_outside} style={styles.linkIcon} />
      </Touchable>
      {isUsed &&
        (voucher.isAmountUnknown ? (
          renderFallback('voucherAmount')
        ) : (
          <CustomPicker
            data={voucher.availableDiscounts.map(({ value }) => ({ label: showAmount(value), value }))}
            disabled={isFixed}
            id="discount"
            onChange={voucher.selectedDiscountChange}
            title={t('requests.refund.amount_to_be_used')}
            value={selectedDiscount}
          />
        ))}
      {isChosen && left && (
        <Text
          accessibilityLabel={`${available} ${total} € ${t('accessibility.remaining_voucher')} ${left} €`}
          style={styles.available}
        >
          {available}: <Text style={styles.struck}>{`${total}\u00A0€`}</Text> {`${left}\u00A0€`}
        </Text>
      )}
      {isChosen && (
        <RenewalPriceBox
          description={description}
          price={showAmount(discount)}
          title={t('requests.refund.amount_to_be_paid')}
        />
      )}
    </>
  );
};

const styles = StyleSheet.create({
  /** As high as the checkbox. */
  skeleton: { height: 95, borderRadius: 8 },
  link: {
    alignSelf: 'flex-start',
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: 8,
    borderRadius: 4,
  },
  linkText: { color: colors.blue_web, fontFamily: fonts.bold, fontSize: fonts.h6Size },
  linkIcon: { width: 20, height: 20, resizeMode: 'contain', tintColor: colors.blue_web },
  available: { color: colors.black, fontFamily: fonts.bold, fontSize: fonts.h6Size },
  struck: { color: colors.bk6, textDecorationLine: 'line-through' },
});
