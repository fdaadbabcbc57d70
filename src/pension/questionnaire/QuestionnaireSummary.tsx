import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import type { CarouselRef } from 'react-native-reanimated-carousel';
import { getAgency } from '@/access/selectors';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { getMemoizedComponentStyles } from '@/core/styles/memoizedStyles';
import { useLocalization } from '@/core/texts/useLocalization';
import { AgencyCard } from '@/requests/agency/AgencyCard';
import { FocusedHeading } from '@/ui/accessibility/FocusedHeading';
import { CustomButton } from '@/ui/buttons/CustomButton';
import { Images } from '@/ui/images';
import { useFluidLayout } from '@/ui/layout/FluidLayout';
import { FormPage } from '@/ui/layout/FormPage';
import { maxTitleFontScale } from '@/ui/text/maxFontScale';
import { Heading } from '@/ui/text/Heading';
import { HighlightedText } from '@/ui/text/HighlightedText';
import { Text } from '@/ui/text/Text';
import { colors, fonts } from '@/ui/theme';
import { postQuestionnaireLoadingAction } from '../actions';
import { getQuestionnaireForm } from '../selectors';
import { ignoreReset } from '../useScreenScopedState';
import { calculatePoints } from './answers';
import { HighlightedInfo } from './HighlightedInfo';
import { PlanCarousel } from './PlanCarousel';
import { getPlans } from './plans';
import { getFootnote, getVerdict } from './verdict';

/** Shows the points, the plan that suits them, and whether the customer's pension matches it. */
export const QuestionnaireSummary = () => {
  const { t } = useLocalization();
  const { isTabletView } = useFluidLayout();
  const styles = getStyles(isTabletView);
  const dispatch = useAppDispatch();
  const agency = useAppSelector(getAgency);
  const { policy, funds, ...answers } = useAppSelector(getQuestionnaireForm, ignoreReset);
  const carousel = useRef<CarouselRef>(null);

  const points = calculatePoints(answers);
  const { cards, isCongruous, activeScore, currentScore, closedLineText } = getPlans({
    iorpProduct: policy?.iorpProduct,
    points,
    funds,
  });
  const verdict = getVerdict(funds, isCongruous);
  const footnote = getFootnote(funds, closedLineText);
  const unit = t(
    points > 1
      ? 'iorp.iorp_questionnaire_summary_multiple_points_label'
      : 'iorp.iorp_questionnaire_summary_single_point_label',
  );

  const showOwnPlan = () => {
    const index = cards.findIndex(({ score }) => score === (currentScore ?? activeScore));
    carousel.current?.scrollTo({ index, animated: true });
  };

  return (
    <FormPage
      footer={
        <CustomButton
          buttonStyle={styles.download}
          onPress={() => dispatch(postQuestionnaireLoadingAction())}
          rightIcon={Images.ic_download}
          rightIconStyle={styles.downloadIcon}
          textStyle={styles.downloadTitle}
          title={t('iorp.iorp_questionnaire_summary_footer_button_title')}
        />
      }
    >
      <View>
        <FocusedHeading>
          <HighlightedText
            maxFontSizeMultiplier={maxTitleFontScale}
            style={styles.points}
            text={t('iorp.iorp_questionnaire_summary_total_points_title')
              .replace('{points}', String(points))
              .replace('{pointsLabel}', unit)}
          />
        </FocusedHeading>
        <Text style={styles.advice}>{t('iorp.iorp_questionnaire_summary_description')}</Text>
      </View>
      <PlanCarousel cards={cards} ref={carousel} />
      {verdict && (
        <HighlightedInfo onPress={showOwnPlan} text={verdict} type={isCongruous ? 'success' : 'warning'} />
      )}
      {!!footnote && <Text style={styles.text}>{footnote}</Text>}
      <View>
        <Heading style={styles.heading}>{t('agency.contact_agency_with_email')}</Heading>
        <Text style={styles.text}>{t('iorp.iorp_questionnaire_agency_intro_description')}</Text>
      </View>
      {agency && <AgencyCard agency={agency} />}
    </FormPage>
  );
};

const getStyles = getMemoizedComponentStyles((isTablet: boolean) =>
  StyleSheet.create({
    points: { color: colors.blue_corvena, fontSize: fonts.h2Size },
    advice: {
      color: colors.chart1,
      fontFamily: fonts.bold,
      fontSize: isTablet ? fonts.h4Size : fonts.h6Size,
    },
    text: { color: colors.bk6, fontFamily: fonts.regular, fontSize: isTablet ? fonts.h4Size : fonts.h6Size },
    heading: { color: colors.blue_corvena, fontFamily: fonts.bold, fontSize: fonts.h4Size },
    download: { backgroundColor: colors.bk2 },
    downloadTitle: { color: colors.blue_web },
    downloadIcon: { width: 20, height: 20 },
  }),
);
