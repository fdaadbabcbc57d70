import type { ReactNode } from 'react';
import { useBackHandler } from '@/core/navigation/useBackHandler';
import { useFluidLayout } from '@/ui/layout/FluidLayout';
import { colors } from '@/ui/theme';
import type { FlowDefinition, FlowPage } from './flowPages';
import { FlowPager } from './FlowPager';
import { ProgressBar } from './ProgressBar';
import { usePagerViewFlow } from './usePagerViewFlow';

export interface FlowNavigation<Name> {
  goToNextPage: (name: Name) => void;
  goToPrevPage: () => void;
  isFirstPage: boolean;
}

interface Props<Page extends FlowPage> {
  flow: FlowDefinition<Page>;
  /** Position of the page to open; `flow.initialPage` still precedes it in the history. */
  initialPosition?: number;
  /** Called by "back" on the first page. */
  onExitPress: () => void;
  /** Renders all possible pages, in the order of their positions. */
  children: (navigation: FlowNavigation<Page['name']>) => ReactNode;
}

/**
 * Pages of a flow with a progress bar. The phone's own "back" opens the previous page; on the first page it
 * closes the flow.
 */
export const FlowPages = <Page extends FlowPage>({
  flow,
  initialPosition,
  onExitPress,
  children,
}: Props<Page>) => {
  const { isTabletView } = useFluidLayout();
  const { pagerViewRef, progress, setPages, goToNextPage, goToPrevPage, isFirstPage } = usePagerViewFlow({
    ...flow,
    onExitPress,
  });
  useBackHandler(isFirstPage ? undefined : goToPrevPage);

  return (
    <>
      <ProgressBar
        borderRadius={7}
        borderWidth={0}
        color={colors.blue_web}
        height={isTabletView ? 16 : 8}
        progress={progress}
        unfilledColor={colors.bk2}
      />
      <FlowPager
        initialPage={initialPosition ?? flow.initialPage.position}
        onPageSelected={setPages}
        ref={pagerViewRef}
      >
        {children({ goToNextPage, goToPrevPage, isFirstPage })}
      </FlowPager>
    </>
  );
};
