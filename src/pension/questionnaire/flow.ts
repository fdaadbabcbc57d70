import type { FlowDefinition } from '@/ui/flow/flowPages';
import type { Question } from './answers';

/** The questions, each on a page; the number is the page's place in the pager. */
export enum QuestionnairePages {
  savingsCapacity,
  longTermVision,
  riskTolerance,
}

const asked: Record<QuestionnairePages, Question> = {
  [QuestionnairePages.savingsCapacity]: 'savingsCapacityChoice',
  [QuestionnairePages.longTermVision]: 'longTermVisionChoice',
  [QuestionnairePages.riskTolerance]: 'riskToleranceChoice',
};

const possiblePages = [
  QuestionnairePages.savingsCapacity,
  QuestionnairePages.longTermVision,
  QuestionnairePages.riskTolerance,
].map((name) => ({ name, position: name, question: asked[name] }));

export const questionnaireFlow = { initialPage: possiblePages[0], possiblePages } satisfies FlowDefinition;
