import { useEffect, useEffectEvent } from 'react';
import { StyleSheet } from 'react-native';
import { closeRoute, navigateTo } from '@/core/navigation/navigator';
import type { RouteProps } from '@/core/navigation/routeParams';
import { Screens } from '@/core/navigation/screens';
import { useLocalization } from '@/core/texts/useLocalization';
import { FlowExitModalTypes } from '@/ui/flow/FlowExitModal';
import { FlowLayout } from '@/ui/flow/FlowLayout';
import { FlowPages } from '@/ui/flow/FlowPages';
import { useFlowExit } from '@/ui/flow/useFlowExit';
import { useFluidLayout } from '@/ui/layout/FluidLayout';
import { maxTitleFontScale } from '@/ui/text/maxFontScale';
import { Text } from '@/ui/text/Text';
import { getView, greyText } from '@/ui/theme';
import { beginQuestionnaireAction } from '../actions';
import { useScreenScopedState } from '../useScreenScopedState';
import { questionnaireFlow } from './flow';
import { QuestionPage } from './QuestionPage';

type Props = RouteProps<'Questionnaire'>;

const getId = ({ key, params }: Props['route']) => `${key}/${params.policy.number}`;

const Questions = ({ route }: Props) => {
  const { policy, funds, showIntro } = route.params;
  const { t } = useLocalization();
  const { dimensions, isTabletView } = useFluidLayout();
  const form = useScreenScopedState(
    'questionnaireForm',
    beginQuestionnaireAction(getId(route), policy, funds),
  );

  const introduce = useEffectEvent(() => {
    if (showIntro) navigateTo(Screens.questionnaireIntro);
  });
  useEffect(() => void introduce(), []);

  return (
    <FlowLayout
      exit={useFlowExit(route.key)}
      title={t('iorp.iorp_questionnaire_detail_title')}
      type={FlowExitModalTypes.questionnaire}
    >
      <Text
        maxFontSizeMultiplier={maxTitleFontScale}
        style={[styles.subtitle, isTabletView && { paddingHorizontal: dimensions.width / 6 }]}
      >
        {t('iorp.iorp_questionnaire_detail_subtitle')}
      </Text>
      {form && (
        <FlowPages flow={questionnaireFlow} onExitPress={() => closeRoute(route.key)}>
          {({ goToNextPage, goToPrevPage, isFirstPage }) =>
            questionnaireFlow.possiblePages.map(({ question }, index, pages) => (
              <QuestionPage
                chosen={form[question]}
                key={question}
                onBackPress={isFirstPage ? undefined : goToPrevPage}
                onNextPress={() =>
                  index < pages.length - 1
                    ? goToNextPage(pages[index + 1].name)
                    : navigateTo(Screens.questionnaireSummary)
                }
                question={question}
              />
            ))
          }
        </FlowPages>
      )}
    </FlowLayout>
  );
};

/** Questionnaire for pension customers. The key resets it when a link opens it for another policy. */
export const QuestionnaireDetail = ({ route }: Props) => <Questions key={getId(route)} route={route} />;

const styles = StyleSheet.create({
  subtitle: { ...greyText, paddingHorizontal: getView().paddingCorner },
});
