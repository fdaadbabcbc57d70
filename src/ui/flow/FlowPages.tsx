import type { ReactNode } from 'react';
import { useBackHandler } from '@/core/navigation/useBackHandler';
import { useFluidLayout } from '@/ui/layout/FluidLayout';
import { colors } from '@/ui/theme';
import type { FlowDefinition, FlowPage } from './flowPages';
import { FlowPager } from './FlowPager';
import { ProgressBar } from './ProgressBar';
import { usePagerViewFlow } from './usePagerViewFlow';

/** What the pages of a flow turn them with. */
export interface FlowNavigation<Name> {
  goToNextPage: (name: Name) => void;
  goToPrevPage: () => void;
  isFirstPage: boolean;
}

interface Props<Page extends FlowPage> {
  flow: FlowDefinition<Page>;
  /** The position that it opens on, if not the first page; that one lies before it all the same. */
  initialPosition?: number;
  /** Called by the way back of the first page. */
  onExitPress: () => void;
  /** All possible pages, in their order. */
  children: (navigation: FlowNavigation<Page['name']>) => ReactNode;
}

/** The pages of a flow under its progress. The phone's own way back turns them too; on the first one it closes the flow. */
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
