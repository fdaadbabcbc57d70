import type { FlowDefinition } from '@/ui/flow/flowPages';
import { OpenRequestPages } from '../models/openRequest';

const possiblePages = [OpenRequestPages.chooseTypology, OpenRequestPages.editDocuments].map((name) => ({
  name,
  position: name,
}));

export const openRequestFlow = { initialPage: possiblePages[0], possiblePages } satisfies FlowDefinition;
