import { type ColorValue, StyleSheet, View } from 'react-native';
import { capitalizeFirstLetter } from '@/core/formatters/texts';
import { useLocalization } from '@/core/texts/useLocalization';
import { type Movement, Movements, MovementStatus } from '@/policies/model/movements/insuranceMovements';
import { Card } from '@/ui/blocks/Card';
import { CardInfo } from '@/ui/blocks/CardInfo';
import { maxTitleFontScale } from '@/ui/text/maxFontScale';
import { Text } from '@/ui/text/Text';
import { colors, fonts, getView } from '@/ui/theme';

const kinds = {
  [Movements.payments]: 'insurances.payment',
  [Movements.redemptions]: 'insurances.redemption',
} as const;

const badges: Partial<Record<string, { backgroundColor: ColorValue; color: ColorValue }>> = {
  [MovementStatus.paied]: { backgroundColor: colors.successLight, color: colors.success },
  [MovementStatus.toPay]: { backgroundColor: colors.salmon, color: colors.red },
};

const otherBadge = { backgroundColor: colors.ultraLightGray, color: colors.bk5 };

/** A payment into a policy, or a redemption from it. */
export const MovementCard = ({ model }: { model: Movement }) => {
  const { t } = useLocalization();
  const { movementType, paymentDate, typology, amount, status } = model;
  const { backgroundColor, color } = badges[status ?? ''] ?? otherBadge;

  return (
    <Card>
      <View style={styles.top}>
        <Text maxFontSizeMultiplier={maxTitleFontScale} style={styles.kind}>
          {t(kinds[movementType])} - {paymentDate}
        </Text>
        {!!status && (
          <Text
            maxFontSizeMultiplier={maxTitleFontScale}
            numberOfLines={1}
            style={[styles.status, { backgroundColor, color }]}
          >
            {status}
          </Text>
        )}
      </View>
      <View style={styles.values}>
        <CardInfo
          description={capitalizeFirstLetter(typology)}
          noMoneyCurrency
          numberOfLines={1}
          style={styles.typology}
          title={`${t('requests.typology')}:`}
        />
        <CardInfo
          description={amount}
          noMoneyCurrency
          numberOfLines={1}
          title={`${t('insurances.amount')}:`}
        />
      </View>
    </Card>
  );
};

const { spacingNormal, spacingSmall } = getView();

const styles = StyleSheet.create({
  top: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    columnGap: spacingSmall,
    /** Extends the line to the edges of the card. */
    marginHorizontal: -spacingNormal,
  },
  kind: {
    flexShrink: 1,
    paddingVertical: 4,
    paddingLeft: spacingNormal,
    paddingRight: 8,
    borderTopRightRadius: 8,
    borderBottomRightRadius: 8,
    backgroundColor: colors.blue_web,
    color: colors.white,
    fontFamily: fonts.bold,
    fontSize: fonts.h6Size,
  },
  status: {
    flexShrink: 0,
    maxWidth: '60%',
    paddingVertical: 4,
    paddingLeft: 8,
    paddingRight: spacingNormal,
    borderTopLeftRadius: 8,
    borderBottomLeftRadius: 8,
    fontFamily: fonts.bold,
    fontSize: fonts.defaultSize,
  },
  values: { flexDirection: 'row', justifyContent: 'space-between', columnGap: spacingNormal },
  typology: { flexShrink: 1 },
});
