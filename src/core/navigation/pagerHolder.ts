import { returnToForm } from './navigator';
import type { ScreenName } from './screens';

interface Pager {
  setPage: (index: number) => void;
}

let pager: Pager | undefined;

/** The pager of a flow registers itself, so that the flow's summary can jump back to a page. */
export const setPagerView = (shown: Pager) => {
  pager = shown;
};

export const navigatePagerView = (index: number) => pager?.setPage(index);

/** Returns from a summary to a page of the flow below it. */
export const returnToPage = (flow: ScreenName, index: number) => {
  navigatePagerView(index);
  returnToForm(flow);
};

/** The pager of the next flow may register before the previous one unmounts, and must stay. */
export const resetPagerView = (gone: Pager) => {
  if (pager === gone) pager = undefined;
};
