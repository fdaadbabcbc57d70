import type { FlowDefinition } from '@/ui/flow/flowPages';

/** The questions, each on a page; the number is the page's place in the pager. */
export enum QuestionnairePages {
  savingsCapacity,
  longTermVision,
  riskTolerance,
}

const possiblePages = [
  QuestionnairePages.savingsCapacity,
  QuestionnairePages.longTermVision,
  QuestionnairePages.riskTolerance,
].map((name) => ({ name, position: name }));

export const questionnaireFlow = { initialPage: possiblePages[0], possiblePages } satisfies FlowDefinition;
