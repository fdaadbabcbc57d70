import { StyleSheet, View } from 'react-native';
import { useLocalization } from '@/core/texts/useLocalization';
import type { InsuranceButtonModel } from '@/policies/model/cards/insuranceButton';
import type { InsuranceCardModel } from '@/policies/model/cards/insuranceCard';
import { styles as policy } from '@/policies/screens/cards/InsuranceCard.styles';
import { IconTextRow } from '@/ui/blocks/IconTextRow';
import { CustomButton } from '@/ui/buttons/CustomButton';
import { Images } from '@/ui/images';
import { FittingText } from '@/ui/text/FittingText';
import { maxTitleFontScale } from '@/ui/text/maxFontScale';
import { MaxFontScaleContext, Text } from '@/ui/text/Text';
import { CARD_HEIGHT } from './GradientCard';

interface Props {
  model: InsuranceCardModel;
  onPress: (button: InsuranceButtonModel, key: string) => void;
}

/** Policy whose purchase isn't completed yet. */
export const QuotationCard = ({ model, onPress }: Props) => {
  const { t } = useLocalization();
  const { id, title = '', icon, insuranceNumber, priceValue, centPriceValue, button } = model;
  const numberLabel = `${t('insurances.n_insurance')}:`;
  const priceLabel = `${t('insurances.prize')}:`;
  const label = [
    t('accessibility.scrollable_element'),
    insuranceNumber ? `${numberLabel} ${insuranceNumber}` : '',
    priceLabel,
    priceValue && `${priceValue},${centPriceValue} €`,
  ];

  return (
    <View accessibilityLabel={label.join(' ')} role="group" style={[policy.card, styles.card]}>
      <MaxFontScaleContext value={maxTitleFontScale}>
        <View accessible>
          <IconTextRow
            description={
              insuranceNumber ? (
                <Text style={policy.info}>
                  {numberLabel} <Text style={policy.bold}>{insuranceNumber}</Text>
                </Text>
              ) : undefined
            }
            icon={Images[icon]}
            numberOfLines={2}
            title={title}
          />
        </View>
        <View style={policy.foot}>
          <View accessible style={policy.price}>
            <Text style={policy.label}>{priceLabel}</Text>
            <FittingText numberOfLines={1} style={policy.amount}>
              {priceValue}
              <Text style={policy.cents}>{centPriceValue && `,${centPriceValue} €`}</Text>
            </FittingText>
          </View>
          <CustomButton
            onPress={() => button && onPress(button, id)}
            title={t('common.buttons.btn_end_purchase')}
            touchAreaStyle={styles.button}
          />
        </View>
      </MaxFontScaleContext>
    </View>
  );
};

const styles = StyleSheet.create({
  card: { height: CARD_HEIGHT, justifyContent: 'space-between', padding: 16 },
  /** Wide enough for its title on most phones. */
  button: { flex: 1.2 },
});
