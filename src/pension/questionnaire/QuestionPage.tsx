import { useAppDispatch } from '@/core/state';
import { useLocalization } from '@/core/texts/useLocalization';
import { FlowForm } from '@/ui/flow/FlowForm';
import { OptionCard } from '@/ui/flow/OptionCard';
import { setQuestionnaireFormInputAction } from '../actions';
import { type Answer, type AnswerOption, getPointsOf, type Question, questions } from './answers';

interface Props {
  question: Question;
  chosen?: Answer;
  onNextPress: () => void;
  onBackPress?: () => void;
}

export const QuestionPage = ({ question, chosen, onNextPress, onBackPress }: Props) => {
  const { t } = useLocalization();
  const dispatch = useAppDispatch();
  const { title, options } = questions[question];

  const describe = ({ id, description }: AnswerOption) => {
    const points = `${t('iorp.iorp_questionnaire_answer_points')} ${getPointsOf(id)}`;
    return description ? `${t(description)}\n${points}` : points;
  };

  return (
    <FlowForm footer={{ onBackPress, onNextPress, nextDisabled: !chosen }} title={t(title)}>
      {options.map((option) => (
        <OptionCard
          active={option.id === chosen}
          description={describe(option)}
          id={option.id}
          key={option.id}
          onPress={(value) => dispatch(setQuestionnaireFormInputAction({ key: question, value }))}
          title={t(option.title).replace('{x}', String(option.years))}
        />
      ))}
    </FlowForm>
  );
};
