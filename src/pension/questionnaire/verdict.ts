import { localeManager } from '@/core/texts/localeManager';
import type { IorpFund } from '@/policies/model/pension/funds';

/** Undefined for a pension without a fund. */
export const getVerdict = (funds: IorpFund[], isCongruous: boolean) => {
  const [fund, ...others] = funds;
  if (!fund) return undefined;
  if (others.length) return localeManager('iorp.iorp_questionnaire_summary_actual_plans_ok');
  return localeManager(
    isCongruous
      ? 'iorp.iorp_questionnaire_summary_actual_plan_ok'
      : 'iorp.iorp_questionnaire_summary_actual_plan_ko',
  ).replace('{productLine}', () => fund.title);
};

/** Notes on pensions with several funds, and on a closed line. */
export const getFootnote = ({ length }: IorpFund[], closedLineText?: string) =>
  [length > 1 && localeManager('iorp.iorp_questionnaire_life_cycle_description'), closedLineText]
    .filter(Boolean)
    .join('\n');
