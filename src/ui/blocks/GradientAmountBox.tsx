import { Image, type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { setMoneyCurrency } from '@/core/formatters/amounts';
import { useLocalization } from '@/core/texts/useLocalization';
import { joinHint } from '@/ui/accessibility/joinHint';
import { Images } from '@/ui/images';
import { Gradient } from '@/ui/layout/Gradient';
import { Touchable } from '@/ui/press/Touchable';
import { FittingText } from '@/ui/text/FittingText';
import { maxTitleFontScale } from '@/ui/text/maxFontScale';
import { whiteOnColor } from '@/ui/text/whiteOnColor';
import { colors as themeColors, fonts, getView } from '@/ui/theme';

interface Props {
  colors: readonly string[];
  title?: string;
  euro?: string;
  tax?: string;
  subtitle?: string;
  subtitleValue?: string;
  onHelperPress?: () => void;
  /** Strikes the amount through: the full price beside a discounted one. */
  avoided?: boolean;
  style?: StyleProp<ViewStyle>;
}

const formatAmount = (amount?: string) => amount && setMoneyCurrency(amount);

export const GradientAmountBox = ({ colors, onHelperPress, avoided = false, style, ...texts }: Props) => {
  const { title, euro, tax, subtitle, subtitleValue } = texts;
  const { t } = useLocalization();

  const lines: [text: string | undefined, style: StyleProp<TextStyle>, numberOfLines: number][] = [
    [title, [styles.title, avoided && styles.avoided], 2],
    [formatAmount(euro), [styles.amount, avoided && [styles.avoided, styles.struck]], 1],
    [formatAmount(tax), styles.tax, 1],
    [subtitle, [styles.title, styles.subtitle], 2],
    [formatAmount(subtitleValue), styles.amount, 1],
  ];

  return (
    <Gradient colors={colors} style={[styles.box, style]}>
      <View accessibilityLabel={lines.map(([text = '']) => text).join(' ')} accessible role="group">
        {lines.map(
          ([text, textStyle, numberOfLines], index) =>
            !!text && (
              <FittingText
                key={index}
                maxFontSizeMultiplier={maxTitleFontScale}
                numberOfLines={numberOfLines}
                style={[styles.text, textStyle]}
              >
                {text}
              </FittingText>
            ),
        )}
      </View>
      {onHelperPress && (
        <Touchable
          accessibilityHint={joinHint(t('accessibility.navigate_to'), t('accessibility.information_page'))}
          accessibilityLabel={t('accessibility.helper_button')}
          hitSlop={getView().hitSlop}
          onPress={onHelperPress}
          style={styles.helper}
        >
          <Image source={Images.ic_info} style={styles.helperPicture} />
        </Touchable>
      )}
    </Gradient>
  );
};

const styles = StyleSheet.create({
  box: { padding: 16, borderRadius: 8 },
  text: { ...whiteOnColor, textAlign: 'center' },
  title: { paddingHorizontal: 24, fontFamily: fonts.bold, fontSize: fonts.h4Size },
  subtitle: { marginTop: 12 },
  amount: { fontFamily: fonts.bold, fontSize: fonts.h1Size, lineHeight: 44 },
  tax: { fontFamily: fonts.regular, fontSize: fonts.smallerSize },
  avoided: { color: themeColors.bk2 },
  struck: { textDecorationLine: 'line-through' },
  helper: { position: 'absolute', top: 12, right: 12, borderRadius: 12 },
  helperPicture: { width: 24, height: 24, resizeMode: 'contain', tintColor: themeColors.white },
});
