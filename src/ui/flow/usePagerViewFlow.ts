import { useRef, useState } from 'react';
import type { FlowPagerHandle } from './FlowPager';
import { type FlowDefinition, type FlowPage, flowProgressSelector } from './flowPages';

interface Flow<Page extends FlowPage> extends FlowDefinition<Page> {
  /** Called by "back" on the first page. */
  onExitPress: () => void;
}

/** Navigation between the pages of a flow. The history changes only when the pager reports a page. */
export const usePagerViewFlow = <Page extends FlowPage>({
  initialPage,
  possiblePages,
  onExitPress,
}: Flow<Page>) => {
  const pagerViewRef = useRef<FlowPagerHandle>(null);
  const findPage = (position: number) => possiblePages.find((page) => page.position === position);
  const [pagesInFlow, setPagesInFlow] = useState(() => [findPage(initialPage.position) ?? initialPage]);
  const { position: current, progress } = pagesInFlow[pagesInFlow.length - 1];

  return {
    pagerViewRef,
    pagesInFlow,
    progress: progress ?? flowProgressSelector(current, possiblePages.length),
    /** No previous page in the history. */
    isFirstPage: pagesInFlow.length === 1,

    goToNextPage: (name: Page['name']) => {
      const next = possiblePages.find((page) => page.name === name);
      if (next) pagerViewRef.current?.setPage(next.position);
    },

    goToPrevPage: () => {
      const previous = pagesInFlow.at(-2);
      if (previous) pagerViewRef.current?.setPage(previous.position);
      else onExitPress();
    },

    /** Returning to a visited page removes the pages after it from the history. */
    setPages: (position: number) => {
      const shown = findPage(position);
      if (!shown) return;
      setPagesInFlow((visited) => {
        const index = visited.indexOf(shown);
        return index < 0 ? [...visited, shown] : visited.slice(0, index + 1);
      });
    },
  };
};
