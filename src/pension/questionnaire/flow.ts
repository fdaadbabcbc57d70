import type { FlowDefinition } from '@/ui/flow/flowPages';

/** The questions, each on a page; the number is the page's place in the pager. */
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
