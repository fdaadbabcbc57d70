import { useEffect } from 'react';
import { useIsOnTop } from '@/core/navigation/useIsOnTop';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { useFluidLayout } from '@/ui/layout/FluidLayout';
import { getView } from '@/ui/theme';
import { tooltipsIncrementFlowStepAction } from './actions';
import type { TooltipIds, TooltipWalkthroughFlowsGroups } from './flows';
import { getTooltipWalkthroughFlowByGroup } from './selectors';
import { isStepShown } from './shownSteps';
import { useTooltipFactory } from './useTooltipFactory';

/**
 * Lists and carousels may render an element later than their screen. Checks are counted instead of time,
 * which could run out before a slow phone has rendered anything.
 */
const MAX_CHECKS = 15;
const INTERVAL = 100;

interface Host {
  /** Steps that highlight elements of this screen. */
  steps: readonly TooltipIds[];
  /** The screen has loaded and renders all its elements. */
  isReady?: boolean;
}

/**
 * Shows the tour's steps on a screen. A step whose element isn't rendered is skipped, so that the tour
 * doesn't get stuck.
 */
export const useTour = (group: TooltipWalkthroughFlowsGroups, { steps, isReady = true }: Host) => {
  const dispatch = useAppDispatch();
  const tooltipFlow = useAppSelector((state) => getTooltipWalkthroughFlowByGroup(state, group));
  const { isTabletView } = useFluidLayout();
  const [createTooltip] = useTooltipFactory(isTabletView, getView(isTabletView));
  const isOnTop = useIsOnTop();
  const isTutorial = isOnTop && tooltipFlow?.status === 'enabled';

  const type = tooltipFlow?.type;

  const awaitedStep =
    isTutorial && isReady && steps.includes(tooltipFlow.currentStep) && tooltipFlow.currentStep;
  useEffect(() => {
    if (!awaitedStep || !type) return;
    let checks = 0;
    const timer = setInterval(() => {
      checks += 1;
      if (checks < MAX_CHECKS) return;
      clearInterval(timer);
      if (!isStepShown(awaitedStep))
        dispatch(tooltipsIncrementFlowStepAction({ group, type, delaying: false }));
    }, INTERVAL);
    return () => clearInterval(timer);
  }, [awaitedStep, dispatch, group, type]);

  const onPressTutorialStep = () => {
    if (type) dispatch(tooltipsIncrementFlowStepAction({ group, type, delaying: true }));
  };

  return { tooltipFlow, createTooltip, isTutorial, onPressTutorialStep };
};
