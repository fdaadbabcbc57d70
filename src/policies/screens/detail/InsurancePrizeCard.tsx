import { StyleSheet, View } from 'react-native';
import { AnalayticsInsEvent } from '@/core/analytics/insurance';
import { Analytics } from '@/core/analytics/analytics';
import { ConfType } from '@/core/configuration/remoteGroups';
import { useRemoteConfig } from '@/core/configuration/useRemoteConfig';
import { navigateTo } from '@/core/navigation/navigator';
import { Screens } from '@/core/navigation/screens';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { useLocalization } from '@/core/texts/useLocalization';
import type { InsuranceButtonModel } from '@/policies/model/cards/insuranceButton';
import type { InsuranceDetailModel } from '@/policies/model/detail/insuranceDetail';
import { formatDate } from '@/policies/model/rules/days';
import { getInsuranceButton, getIsDetailWarning } from '@/policies/model/selectors/policyButton';
import { BTT_RINNOVO } from '@/policies/model/vocabulary/buttonTypes';
import { Card } from '@/ui/blocks/Card';
import { GradientAmountBox } from '@/ui/blocks/GradientAmountBox';
import { ShimmerBlade } from '@/ui/loading/Shimmer';
import { maxTitleFontScale } from '@/ui/text/maxFontScale';
import { Text } from '@/ui/text/Text';
import { colors, fonts } from '@/ui/theme';
import { isAtStep, type Tour, TourTooltip } from '@/ui/tour/TourTooltip';
import { PolicyAction } from '../cards/PolicyAction';
import { useActionButton } from '../additionalInfo/useActionButton';
import { InfoRows } from './InfoRows';

const steps = ['insuranceTutorialCardStep'] as const;

interface Props {
  policy: InsuranceDetailModel;
  tour: Tour;
}

/** Price or value of the open policy, with the next action due. */
export const InsurancePrizeCard = ({ policy, tour }: Props) => {
  const { key, annualPrize, titlePrize, prizeLabel, taxLabel, cardList, lastUpdateContract } = policy;
  const dispatch = useAppDispatch();
  const { t } = useLocalization();
  const { configValues } = useRemoteConfig([ConfType.insurance]);
  const { loading, data } = useAppSelector(getInsuranceButton);
  const isWarning = useAppSelector(getIsDetailWarning);
  const { press } = useActionButton();
  const button = configValues.polizza_bottoni === 'enabled' ? data : undefined;
  const isPointedAt = isAtStep(tour, steps);

  const pressButton = (pressed: InsuranceButtonModel) => {
    if (pressed.info.type === BTT_RINNOVO)
      Analytics.insurance.insuranceEvent(key, annualPrize, AnalayticsInsEvent.renew, dispatch);
    press(pressed);
  };

  return (
    <TourTooltip steps={steps} tour={tour}>
      <Card>
        <GradientAmountBox
          colors={isWarning ? colors.YELLOW_GRADIENT : colors.BLUE_GRADIENT}
          euro={prizeLabel}
          tax={taxLabel}
          title={titlePrize}
          {...(!isPointedAt && {
            onHelperPress: () => navigateTo(Screens.insuranceNotes),
            subtitle: button?.installment.label,
            subtitleValue: button?.installment.value,
          })}
        />
        {cardList.length > 0 && <InfoRows rows={cardList} />}
        {!!lastUpdateContract && (
          <Text maxFontSizeMultiplier={maxTitleFontScale} style={styles.update}>
            {`${t('common.lastUpdate')}: ${formatDate(lastUpdateContract)}`}
          </Text>
        )}
        {!!button?.btnTitle && (
          <PolicyAction button={button} isWarning={isWarning} onPress={pressButton} style={styles.action} />
        )}
        {loading && (
          <View style={styles.shimmer}>
            <ShimmerBlade style={styles.blade} />
          </View>
        )}
      </Card>
    </TourTooltip>
  );
};

const styles = StyleSheet.create({
  update: { color: colors.bk6, fontFamily: fonts.regular, fontSize: fonts.defaultSize },
  action: { borderTopWidth: 1, borderTopColor: colors.bk2, paddingTop: 16 },
  shimmer: { ...StyleSheet.absoluteFill, overflow: 'hidden', borderRadius: 8, pointerEvents: 'none' },
  blade: { width: 200, height: '100%', opacity: 0.5 },
});
