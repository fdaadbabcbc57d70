import type { TextKey } from '@/core/texts/textKey';

type SavingsCapacityValues = 'upTo3k' | 'upTo5k' | 'over5k' | 'noClue';
type LongTermVisionValues =
  'twoYears' | 'fiveYears' | 'sevenYears' | 'tenYears' | 'twentyYears' | 'overTwentyYears';
type RiskToleranceValues = 'low' | 'moderate' | 'high';

export interface QuestionnaireAnswers {
  savingsCapacityChoice?: SavingsCapacityValues;
  longTermVisionChoice?: LongTermVisionValues;
  riskToleranceChoice?: RiskToleranceValues;
}

export type Question = keyof QuestionnaireAnswers;
export type Answer = NonNullable<QuestionnaireAnswers[Question]>;

/** A single table is enough, because no two questions share an answer. */
const points: Record<Answer, number> = {
  upTo3k: 1,
  upTo5k: 2,
  over5k: 3,
  noClue: 1,
  twoYears: 1,
  fiveYears: 2,
  sevenYears: 3,
  tenYears: 4,
  twentyYears: 5,
  overTwentyYears: 6,
  low: 1,
  moderate: 2,
  high: 3,
};

export const getPointsOf = (answer: Answer) => points[answer];

/** In the order of the questions. */
export const listAnswers = ({
  savingsCapacityChoice,
  longTermVisionChoice,
  riskToleranceChoice,
}: QuestionnaireAnswers) =>
  [savingsCapacityChoice, longTermVisionChoice, riskToleranceChoice].filter((answer) => answer !== undefined);

export const calculatePoints = (answers: QuestionnaireAnswers) =>
  listAnswers(answers).reduce((sum, answer) => sum + getPointsOf(answer), 0);

/** Investment risk that suits the customer, lowest first. */
export const FinancialScore = { low: 'low', average: 'average', good: 'good' } as const;
export type FinancialScore = keyof typeof FinancialScore;

export const getFinancialScoreBy = (total: number): FinancialScore => {
  if (total <= 4) return 'low';
  return total <= 7 ? 'average' : 'good';
};

export interface AnswerOption {
  id: Answer;
  title: TextKey;
  /** Replaces "{x}" in the text. */
  years?: number;
  description?: TextKey;
}

/** Questions in the order of their pages, with their options. */
export const questions: Record<Question, { title: TextKey; options: AnswerOption[] }> = {
  savingsCapacityChoice: {
    title: 'iorp.iorp_questionnaire_savings_capacity_title',
    options: [
      { id: 'upTo3k', title: 'iorp.iorp_questionnaire_savings_capacity_first_choice' },
      { id: 'upTo5k', title: 'iorp.iorp_questionnaire_savings_capacity_second_choice' },
      { id: 'over5k', title: 'iorp.iorp_questionnaire_savings_capacity_third_choice' },
      { id: 'noClue', title: 'iorp.iorp_questionnaire_savings_capacity_fourth_choice' },
    ],
  },
  longTermVisionChoice: {
    title: 'iorp.iorp_questionnaire_long_term_vision_title',
    options: [
      { id: 'twoYears', title: 'iorp.iorp_questionnaire_long_term_vision_years', years: 2 },
      { id: 'fiveYears', title: 'iorp.iorp_questionnaire_long_term_vision_years', years: 5 },
      { id: 'sevenYears', title: 'iorp.iorp_questionnaire_long_term_vision_years', years: 7 },
      { id: 'tenYears', title: 'iorp.iorp_questionnaire_long_term_vision_years', years: 10 },
      { id: 'twentyYears', title: 'iorp.iorp_questionnaire_long_term_vision_years', years: 20 },
      { id: 'overTwentyYears', title: 'iorp.iorp_questionnaire_long_term_vision_over_years', years: 20 },
    ],
  },
  riskToleranceChoice: {
    title: 'iorp.iorp_questionnaire_risk_tolerance_title',
    options: [
      {
        id: 'low',
        title: 'iorp.iorp_questionnaire_risk_tolerance_first_choice_title',
        description: 'iorp.iorp_questionnaire_risk_tolerance_first_choice_description',
      },
      {
        id: 'moderate',
        title: 'iorp.iorp_questionnaire_risk_tolerance_second_choice_title',
        description: 'iorp.iorp_questionnaire_risk_tolerance_second_choice_description',
      },
      {
        id: 'high',
        title: 'iorp.iorp_questionnaire_risk_tolerance_third_choice_title',
        description: 'iorp.iorp_questionnaire_risk_tolerance_third_choice_description',
      },
    ],
  },
};
