import { StyleSheet } from 'react-native';
import { navigateTo } from '@/core/navigation/navigator';
import { Screens } from '@/core/navigation/screens';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { useLocalization } from '@/core/texts/useLocalization';
import type { InsuranceDetailModel } from '@/policies/model/detail/insuranceDetail';
import { getDetailIORPFunds } from '@/policies/model/selectors/savings';
import { joinHint } from '@/ui/accessibility/joinHint';
import { Card } from '@/ui/blocks/Card';
import { CustomButton } from '@/ui/buttons/CustomButton';
import { maxTitleFontScale } from '@/ui/text/maxFontScale';
import { Text } from '@/ui/text/Text';
import { colors, fonts } from '@/ui/theme';
import { type Tour, TourTooltip } from '@/ui/tour/TourTooltip';
import { postIorpIncrementShowCounterLoadingAction } from '../actions';

interface Props {
  policy: InsuranceDetailModel;
  tour: Tour;
}

/**
 * Opens the pension questionnaire. Its tooltip is a reminder that the tour shows now and then, even if the
 * card is missing.
 */
export const IorpQuestionnaireCard = ({ policy, tour }: Props) => {
  const dispatch = useAppDispatch();
  const { t } = useLocalization();
  const { loading, error, data: funds = [] } = useAppSelector(getDetailIORPFunds);

  const card = (
    <Card>
      <Text maxFontSizeMultiplier={maxTitleFontScale} style={styles.title}>
        {t('iorp.iorp_questionnaire_open_title')}
      </Text>
      <CustomButton
        accessibilityHint={joinHint(t('accessibility.navigate_to'), t('accessibility.questionnaire_page'))}
        accessibilityLabel={t('iorp.iorp_questionnaire_open_cta_label')}
        buttonStyle={styles.button}
        onLoad={loading}
        onPress={() => navigateTo(Screens.questionnaire, { policy, funds })}
        textStyle={loading && styles.loadingText}
        title={t('iorp.iorp_questionnaire_open_cta_label')}
      />
    </Card>
  );

  return (
    <TourTooltip
      onClose={() => dispatch(postIorpIncrementShowCounterLoadingAction(policy.number))}
      steps={['insuranceIORPQuestionnaireAlertStep']}
      tour={tour}
    >
      {error ? <></> : card}
    </TourTooltip>
  );
};

const styles = StyleSheet.create({
  title: { color: colors.blue_corvena, fontFamily: fonts.bold, fontSize: fonts.h5Size, textAlign: 'center' },
  button: { backgroundColor: colors.blue_web },
  loadingText: { color: colors.ultraLightBlue },
});
