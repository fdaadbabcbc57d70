import { ActivityIndicator, Image, type StyleProp, View, type ViewStyle } from 'react-native';
import { useLocalization } from '@/core/texts/useLocalization';
import type { InsuranceButtonModel } from '@/policies/model/cards/insuranceButton';
import type { InsuranceCardModel } from '@/policies/model/cards/insuranceCard';
import { joinHint } from '@/ui/accessibility/joinHint';
import { IconTextRow } from '@/ui/blocks/IconTextRow';
import { Images } from '@/ui/images';
import { useFluidLayout } from '@/ui/layout/FluidLayout';
import { Touchable } from '@/ui/press/Touchable';
import { FittingText } from '@/ui/text/FittingText';
import { maxTitleFontScale } from '@/ui/text/maxFontScale';
import { Text } from '@/ui/text/Text';
import { colors } from '@/ui/theme';
import { styles } from './InsuranceCard.styles';
import { PolicyAction } from './PolicyAction';

interface Props {
  model: InsuranceCardModel;
  onPress?: (policy: InsuranceCardModel) => void;
  /** Press handler of the action button, usually `press` of `useActionButton`. */
  onPressButton?: (button: InsuranceButtonModel) => void;
  hideButton?: boolean;
  /** Disables the card, but not its action button. */
  disabled?: boolean;
  /** True while the action buttons are loading. */
  buttonLoading?: boolean;
  /** Accessibility hint for `onPress`, unless it opens the policy. */
  accessibilityHint?: string;
  style?: StyleProp<ViewStyle>;
}

/** Card of a policy in a list. */
export const InsuranceCard = ({
  model,
  onPress,
  onPressButton,
  hideButton = false,
  disabled = false,
  buttonLoading = false,
  accessibilityHint,
  style,
}: Props) => {
  const { t } = useLocalization();
  const { isFontScaling } = useFluidLayout();
  const { title = '', infoLabel, infoValue, priceLabel, priceValue, centPriceValue, button } = model;
  const cents = centPriceValue && `,${centPriceValue} €`;
  const expiry = model.iorpProduct ? undefined : model.expiredDate;
  const label = [
    title,
    infoLabel + infoValue,
    priceLabel,
    priceValue + cents,
    expiry && `${t('insurances.expire')} ${expiry}`,
  ];
  const action = !hideButton && model.isActive && button?.btnTitle ? button : undefined;

  return (
    <View style={[styles.card, style]}>
      <Touchable
        accessibilityHint={
          accessibilityHint ??
          joinHint(t('accessibility.navigate_to'), t('accessibility.detail_insurance_page'))
        }
        accessibilityLabel={label.filter(Boolean).join(' ')}
        disabled={disabled}
        onPress={() => onPress?.(model)}
        style={[styles.area, isFontScaling && styles.enlarged, action && styles.overAction]}
      >
        <Image source={Images.radial_gradient_card} style={styles.ground} />
        <View style={styles.header}>
          <IconTextRow
            description={
              infoLabel || infoValue ? (
                <Text maxFontSizeMultiplier={maxTitleFontScale} style={styles.info}>
                  {infoLabel}
                  <Text style={styles.bold}>{infoValue}</Text>
                </Text>
              ) : undefined
            }
            icon={Images[model.icon]}
            numberOfLines={isFontScaling ? 1 : 2}
            style={styles.name}
            title={title}
          />
          {buttonLoading && <ActivityIndicator color={colors.gray} size="small" />}
        </View>
        <View style={styles.foot}>
          {/* `FittingText` measures its width only once. The key remounts it when the date appears beside it.
           */}
          <View key={expiry} style={styles.price}>
            <FittingText maxFontSizeMultiplier={maxTitleFontScale} numberOfLines={1} style={styles.label}>
              {priceLabel}
            </FittingText>
            <FittingText maxFontSizeMultiplier={maxTitleFontScale} numberOfLines={1} style={styles.amount}>
              {priceValue}
              <Text style={styles.cents}>{cents}</Text>
            </FittingText>
          </View>
          {expiry && (
            <View>
              <Text maxFontSizeMultiplier={maxTitleFontScale} style={styles.label}>
                {t('insurances.expire')}
              </Text>
              <Text maxFontSizeMultiplier={maxTitleFontScale} style={styles.date}>
                {expiry}
              </Text>
            </View>
          )}
        </View>
      </Touchable>
      {action && (
        <PolicyAction
          button={action}
          isWarning={model.warning}
          onPress={onPressButton}
          style={styles.action}
        />
      )}
    </View>
  );
};
