import { Image, StyleSheet } from 'react-native';
import { showAmount } from '@/core/formatters/readAmounts';
import { useLocalization } from '@/core/texts/useLocalization';
import { joinHint } from '@/ui/accessibility/joinHint';
import { Images } from '@/ui/images';
import { Text } from '@/ui/text/Text';
import { colors, fonts } from '@/ui/theme';
import { GradientCard } from './GradientCard';
import { gradientTextStyles } from './gradientTextStyles';

interface Props {
  /** Total of the vouchers, such as "0,00". */
  value: string;
  /** Vouchers that can only be spent at an agency. */
  isSpecial?: boolean;
  onPress: () => void;
}

const ordinary = { gradient: colors.BLUE_GRADIENT, picture: Images.coupon_enabled };
const special = { gradient: colors.YELLOW_GRADIENT, picture: Images.ic_coupon_special };

/** Vouchers that the customer has earned as a member of the company. */
export const RefundCard = ({ value, isSpecial = false, onPress }: Props) => {
  const { t } = useLocalization();
  const { gradient, picture } = isSpecial ? special : ordinary;
  const name = t('requests.refund.your_refund');
  const worth = t('requests.refund.coupon_value_of');
  const amount = showAmount(value);

  return (
    <GradientCard
      accessibilityHint={joinHint(t('accessibility.navigate_to'), t('accessibility.refund_page'))}
      accessibilityLabel={[t('accessibility.scrollable_element'), name, worth, amount].join(' ')}
      gradient={gradient}
      isVertical
      locations={[0, 0.3, 1]}
      onPress={onPress}
    >
      <Image source={picture} style={styles.picture} />
      <Text style={gradientTextStyles.title}>{isSpecial ? t('requests.refund.special_refund') : name}</Text>
      <Text style={gradientTextStyles.text}>{worth}</Text>
      <Text allowFontScaling={false} style={[gradientTextStyles.large, styles.value]}>
        {amount}
      </Text>
      <Text style={gradientTextStyles.text}>{t('requests.refund.find_out_use')}</Text>
    </GradientCard>
  );
};

const styles = StyleSheet.create({
  picture: { position: 'absolute', right: 0, bottom: 0, width: 110, height: 80 },
  value: { fontSize: fonts.h1Size, lineHeight: 44 },
});
