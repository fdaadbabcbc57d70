import { Image, StyleSheet, View } from 'react-native';
import { showAmount } from '@/core/formatters/readAmounts';
import { useLocalization } from '@/core/texts/useLocalization';
import { Images } from '@/ui/images';
import { Text } from '@/ui/text/Text';
import { colors, fonts } from '@/ui/theme';

/** Total amount of the vouchers, to show at the agency. */
export const Coupon = ({ total }: { total: string }) => {
  const { t } = useLocalization();

  return (
    <View style={styles.coupon}>
      <Image source={Images.coupon_refund} style={styles.picture} />
      <Text allowFontScaling={false} style={[styles.text, styles.title]}>
        {t('requests.refund.total_value_refund')}
      </Text>
      <Text allowFontScaling={false} style={[styles.text, styles.total]}>
        {showAmount(total)}
      </Text>
    </View>
  );
};

const styles = StyleSheet.create({
  coupon: { height: 200, alignItems: 'center', justifyContent: 'center' },
  picture: { ...StyleSheet.absoluteFill, width: '100%', height: '100%', resizeMode: 'contain' },
  text: { color: colors.white, fontFamily: fonts.bold },
  title: { fontSize: fonts.h4Size },
  total: { fontSize: fonts.h1Size, lineHeight: 44 },
});
