import { Image, StyleSheet, View } from 'react-native';
import { useLocalization } from '@/core/texts/useLocalization';
import { joinHint } from '@/ui/accessibility/joinHint';
import { CheckMark } from '@/ui/blocks/CheckMark';
import { Images } from '@/ui/images';
import { Touchable } from '@/ui/press/Touchable';
import { maxTitleFontScale } from '@/ui/text/maxFontScale';
import { Text } from '@/ui/text/Text';
import { colors, fonts } from '@/ui/theme';

interface Props {
  isActive: boolean;
  disabled?: boolean;
  onPress: () => void;
}

/** Checkbox to use vouchers for a payment. */
export const RefundCheckbox = ({ isActive, disabled, onPress }: Props) => {
  const { t } = useLocalization();
  const text = t('requests.refund.ask_utilization_refund');

  return (
    <Touchable
      accessibilityHint={joinHint(t('accessibility.select_the_voucher_amount_to_use'))}
      accessibilityLabel={text}
      accessibilityRole="checkbox"
      accessibilityState={{ checked: isActive }}
      disabled={disabled}
      onPress={onPress}
      style={styles.card}
    >
      <View style={styles.ground}>
        <Image source={Images.coupon_enabled} style={styles.coupon} />
      </View>
      <View style={styles.box}>
        <CheckMark isChecked={isActive} />
      </View>
      <Text maxFontSizeMultiplier={maxTitleFontScale} style={styles.text}>
        {text}
      </Text>
    </Touchable>
  );
};

const styles = StyleSheet.create({
  card: {
    minHeight: 95,
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: 12,
    padding: 16,
    paddingRight: 104,
    borderRadius: 8,
    backgroundColor: colors.blue_corvena,
  },
  /** Clips the coupon. Otherwise browsers would scroll to its hidden part. */
  ground: { ...StyleSheet.absoluteFill, overflow: 'hidden', borderRadius: 8 },
  coupon: { position: 'absolute', right: -24, bottom: -18, width: 120, height: 88, resizeMode: 'contain' },
  box: { borderRadius: 8, backgroundColor: colors.white },
  text: { flex: 1, color: colors.white, fontFamily: fonts.bold, fontSize: fonts.h6Size },
});
