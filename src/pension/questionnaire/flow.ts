import type { FlowDefinition } from '@/ui/flow/flowPages';

/** Each number is the page's position in the pager. */
enum QuestionnairePages {
  savingsCapacity,
  longTermVision,
  riskTolerance,
}

const possiblePages = (
  [
    [QuestionnairePages.savingsCapacity, 'savingsCapacityChoice'],
    [QuestionnairePages.longTermVision, 'longTermVisionChoice'],
    [QuestionnairePages.riskTolerance, 'riskToleranceChoice'],
  ] as const
).map(([name, question]) => ({ name, position: name, question }));

export const questionnaireFlow = { initialPage: possiblePages[0], possiblePages } satisfies FlowDefinition;
