import { formatPercentage } from '@/core/formatters/readAmounts';
import { localeManager } from '@/core/texts/localeManager';
import type { TextKey } from '@/core/texts/textKey';
import type { IorpFund } from '@/policies/model/pension/funds';
import { FinancialScore, getFinancialScoreBy } from './answers';
import { type Compartment, findQuestionnaireProduct } from './products';

const titles: Record<FinancialScore, TextKey> = {
  low: 'iorp.iorp_questionnaire_financial_plan_card_title_low',
  average: 'iorp.iorp_questionnaire_financial_plan_card_title_average',
  good: 'iorp.iorp_questionnaire_financial_plan_card_title_good',
};

const scores = Object.values(FinancialScore);

const findFunds = (funds: IorpFund[], { line }: Compartment) =>
  line ? funds.filter(({ code }) => code === line.code) : [];

const describe = ({ category, line }: Compartment) =>
  line
    ? `${localeManager(category)} **(${localeManager(line.name)}${line.isClosed ? '*' : ''})**`
    : localeManager(category);

interface Pension {
  iorpProduct?: string;
  points: number;
  funds: IorpFund[];
}

/**
 * Plans for each score, and whether the pension matches the customer's score. Several funds match any score.
 * Text between double asterisks is bold.
 */
export const getPlans = ({ iorpProduct, points, funds }: Pension) => {
  const { compartments, closedSince } = findQuestionnaireProduct(iorpProduct);
  const activeScore = getFinancialScoreBy(points);
  const isOf = (score: FinancialScore) =>
    compartments[score].some((compartment) => findFunds(funds, compartment).length > 0);
  const isCongruous = funds.length > 1 || isOf(activeScore);

  return {
    activeScore,
    isCongruous,
    /** Score that the pension itself belongs to. Undefined if no plan includes its fund. */
    currentScore: isCongruous ? activeScore : scores.find(isOf),
    /** Explains the asterisk of a closed line. */
    closedLineText:
      closedSince &&
      `${localeManager('iorp.iorp_questionnaire_plan_investment_expiring_text')} ${localeManager(closedSince)}`,
    cards: scores.map((score) => ({
      score,
      isActive: score === activeScore,
      title: localeManager(titles[score]),
      investments: compartments[score].map(describe),
      allocations: compartments[score].flatMap((compartment) =>
        findFunds(funds, compartment).map(({ percentage, title }) =>
          percentage ? `**${formatPercentage(percentage)}** ${title}` : title,
        ),
      ),
    })),
  };
};

export type PlanCard = ReturnType<typeof getPlans>['cards'][number];
