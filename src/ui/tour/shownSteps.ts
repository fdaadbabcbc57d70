import { useSyncExternalStore } from 'react';
import { createEmitter } from '@/platform/emitter';
import type { TooltipIds } from './flows';

/** Steps whose tooltip is currently on screen. */
const shownSteps = new Set<TooltipIds>();
const { emit, subscribe } = createEmitter();

export const isStepShown = (step: TooltipIds) => shownSteps.has(step);

/** Whether any tooltip is on screen. */
export const useIsTourShown = () => useSyncExternalStore(subscribe, () => shownSteps.size > 0);

/** Returns the function that removes the step again. */
export const addShownStep = (step: TooltipIds) => {
  shownSteps.add(step);
  emit();
  return () => {
    shownSteps.delete(step);
    emit();
  };
};
