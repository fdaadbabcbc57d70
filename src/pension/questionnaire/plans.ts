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
 * What suits a score, and whether the pension does. Several funds suit any score. Texts between double asterisks are
 * bold.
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
    /** Where the pension stands itself; nowhere if its fund is none of these. */
    currentScore: isCongruous ? activeScore : scores.find(isOf),
    /** Explains the asterisk of a line that is closed. */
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
          percentage ? `**${percentage}%** ${title}` : title,
        ),
      ),
    })),
  };
};

export type PlanCard = ReturnType<typeof getPlans>['cards'][number];
