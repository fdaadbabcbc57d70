import type { FlowDefinition } from '@/ui/flow/flowPages';

/** Each number is the page's position in the pager. */
export enum OpenRequestPages {
  chooseTypology,
  editDocuments,
}

const possiblePages = [OpenRequestPages.chooseTypology, OpenRequestPages.editDocuments].map((name) => ({
  name,
  position: name,
}));

export const openRequestFlow = { initialPage: possiblePages[0], possiblePages } satisfies FlowDefinition;
