import { Analytics } from '@/core/analytics/analytics';
import { Tooltip } from '@/core/analytics/generic';
import { BaseTooltip, type StepSettings } from './baseTooltip';

/** A class for each step; an object of it is made anew each time the step is drawn. */
export const step = (settings: StepSettings) =>
  class extends BaseTooltip {
    constructor(isTablet: boolean) {
      super(isTablet, settings);
    }
  };

/** Moves on by its button. */
export const tutorialStep = (settings: StepSettings) =>
  step({
    width: 'fluid',
    content: {
      buttonTitle: 'common.buttons.keep_going',
      buttonAccessibilityLabel: 'accessibility.accessibility_tooltip_start_flow_button_label',
      buttonAccessibilityHint: 'accessibility.accessibility_tooltip_start_flow_button_hint',
      onButtonPress: () => Analytics.generic.tooltips(Tooltip.continue),
    },
    ...settings,
  });

export const lastTutorialStep = (settings: StepSettings) =>
  step({
    width: 'fluid',
    content: {
      buttonTitle: 'common.buttons.btn_end',
      buttonAccessibilityLabel: 'accessibility.accessibility_tooltip_end_flow_button_label',
      buttonAccessibilityHint: 'accessibility.accessibility_tooltip_end_flow_button_hint',
      onButtonPress: () => Analytics.generic.tooltips(Tooltip.end),
    },
    ...settings,
  });

/** Points at an element that the customer may press; has neither button nor counter. */
export const learnStep = ({ content, ...settings }: StepSettings) =>
  step({
    width: 'fluid',
    overlay: { closeOnChildInteraction: false },
    content: { showButton: false, showProgress: false, ...content },
    ...settings,
  });

/** The whole bubble is one element for screen readers, and a press on it closes it too. */
export const closedAnywhere = {
  containerAccessible: true,
  containerAccessibilityHint: 'accessibility.accessibility_tooltip_iorp_container_hint',
} as const;
