import { isLusentaBuild } from '@/core/configuration/native';
import type { TextKey } from '@/core/texts/textKey';
import { FundsCodes } from '@/policies/model/pension/fundsCodes';
import { IORPProducts } from '@/policies/model/pension/iorpProducts';
import type { FinancialScore } from './answers';

/** Type of investment, with the product's line for it. */
export interface Compartment {
  category: TextKey;
  line?: { code: string; name: TextKey; isClosed?: boolean };
}

interface QuestionnaireProduct {
  compartments: Record<FinancialScore, Compartment[]>;
  /** Text with the date since which the closed line accepts no new customers. */
  closedSince?: TextKey;
}

type Line = NonNullable<Compartment['line']>;

const categories = {
  guaranteed: 'iorp.iorp_questionnaire_plan_investment_guarantee',
  bonds: 'iorp.iorp_questionnaire_plan_investment_pure_obbligation',
  mixed: 'iorp.iorp_questionnaire_plan_investment_mixed_obbligation',
  balanced: 'iorp.iorp_questionnaire_plan_investment_balanced',
  shares: 'iorp.iorp_questionnaire_plan_investment_stocks',
} as const satisfies Record<string, TextKey>;

type Lines = Partial<Record<keyof typeof categories, Line>>;

/**
 * The highest score includes balanced investments, too, but without a line: these lines belong to the average
 * score.
 */
const createProduct = (lines: Lines, closedSince?: TextKey): QuestionnaireProduct => {
  const offer = (category: keyof Lines): Compartment => ({
    category: categories[category],
    line: lines[category],
  });
  return {
    compartments: {
      low: [offer('guaranteed'), offer('bonds'), offer('mixed')],
      average: [offer('mixed'), offer('balanced')],
      good: [{ category: categories.balanced }, offer('shares')],
    },
    closedSince,
  };
};

const palinor = createProduct({
  guaranteed: {
    code: FundsCodes.lineaGarantitaEtica,
    name: 'iorp.iorp_questionnaire_plan_investment_cvn_fourth_product',
  },
  bonds: {
    code: FundsCodes.lineaPrudenzialeEtica,
    name: 'iorp.iorp_questionnaire_plan_investment_cvn_fifth_product',
  },
  balanced: {
    code: FundsCodes.lineaBilanciataEtica,
    name: 'iorp.iorp_questionnaire_plan_investment_cvn_sixth_product',
  },
  shares: {
    code: FundsCodes.lineaSviluppoEtica,
    name: 'iorp.iorp_questionnaire_plan_investment_cvn_seventh_product',
  },
});

const orbisel = createProduct(
  {
    bonds: {
      code: FundsCodes.corvenaLineaPrudente,
      name: 'iorp.iorp_questionnaire_plan_investment_cvn_first_product',
      isClosed: true,
    },
    balanced: {
      code: FundsCodes.corvenaLineaEquilibrio,
      name: 'iorp.iorp_questionnaire_plan_investment_cvn_eigth_product',
    },
    shares: {
      code: FundsCodes.corvenaLineaFuturo,
      name: 'iorp.iorp_questionnaire_plan_investment_cvn_second_product',
    },
  },
  'iorp.iorp_questionnaire_plan_investment_cvn_first_product_expiring_date',
);

const orbiselTax = createProduct({
  guaranteed: {
    code: FundsCodes.fondoPrevidenzaCorvena,
    name: 'iorp.iorp_questionnaire_plan_investment_cvn_third_product',
  },
});

/** Careful: here "Futuro" is the balanced line, while for Corvena it is the one with shares. */
const brivano = createProduct(
  {
    bonds: {
      code: FundsCodes.lusentaLineaPrudente,
      name: 'iorp.iorp_questionnaire_plan_investment_lsn_first_product',
      isClosed: true,
    },
    balanced: {
      code: FundsCodes.lusentaLineaFuturo,
      name: 'iorp.iorp_questionnaire_plan_investment_lsn_second_product',
    },
    shares: {
      code: FundsCodes.lusentaLineaFuturoEquilibrio,
      name: 'iorp.iorp_questionnaire_plan_investment_lsn_third_product',
    },
  },
  'iorp.iorp_questionnaire_plan_investment_lsn_first_product_expiring_date',
);

const vandro = createProduct({
  guaranteed: {
    code: FundsCodes.lusentaLineaPrevidenza,
    name: 'iorp.iorp_questionnaire_plan_investment_lsn_fourth_product',
  },
});

/** The two companies use the same codes for different products. */
export const findQuestionnaireProduct = (code?: string) => {
  if (isLusentaBuild()) return code === IORPProducts.brivano ? brivano : vandro;
  if (code === IORPProducts.orbisel) return orbisel;
  return code === IORPProducts.orbiselTax ? orbiselTax : palinor;
};
