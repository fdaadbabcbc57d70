import { useEffect } from 'react';
import { useIsOnTop } from '@/core/navigation/useIsOnTop';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { useFluidLayout } from '@/ui/layout/FluidLayout';
import { getView } from '@/ui/theme';
import { tooltipsIncrementFlowStepAction } from './actions';
import type { TooltipIds, TooltipWalkthroughFlowsGroups } from './flows';
import { getTooltipWalkthroughFlowByGroup } from './selectors';
import { shownSteps } from './shownSteps';
import { useTooltipFactory } from './useTooltipFactory';

/**
 * Lists and carousels may draw an element a little after their screen. Glances are counted in place of time, which
 * may be over before a busy phone has drawn anything.
 */
const GLANCES = 15;
const INTERVAL = 100;

interface Host {
  /** The steps that point at elements of this screen. */
  steps: readonly TooltipIds[];
  /** The screen has loaded and shows all its elements. */
  isReady?: boolean;
}

/**
 * What a screen needs to show the steps of the tour that belong to it. A step whose element the screen
 * turns out not to have is skipped, so that the tour never waits for it.
 */
export const useTour = (group: TooltipWalkthroughFlowsGroups, { steps, isReady = true }: Host) => {
  const dispatch = useAppDispatch();
  const tooltipFlow = useAppSelector((state) => getTooltipWalkthroughFlowByGroup(state, group));
  const { isTabletView } = useFluidLayout();
  const [createTooltip] = useTooltipFactory(isTabletView, getView(isTabletView));
  const isOnTop = useIsOnTop();
  const isTutorial = isOnTop && tooltipFlow?.status === 'enabled';

  const type = tooltipFlow?.type;

  const awaited = isTutorial && isReady && steps.includes(tooltipFlow.currentStep) && tooltipFlow.currentStep;
  useEffect(() => {
    if (!awaited || !type) return;
    let glances = 0;
    const timer = setInterval(() => {
      glances += 1;
      if (glances < GLANCES) return;
      clearInterval(timer);
      if (!shownSteps.has(awaited))
        dispatch(tooltipsIncrementFlowStepAction({ group, type, delaying: false }));
    }, INTERVAL);
    return () => clearInterval(timer);
  }, [awaited, dispatch, group, type]);

  const onPressTutorialStep = () => {
    if (type) dispatch(tooltipsIncrementFlowStepAction({ group, type, delaying: true }));
  };

  return { tooltipFlow, createTooltip, isTutorial, onPressTutorialStep };
};
