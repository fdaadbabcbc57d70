import { Analytics } from '@/core/analytics/analytics';
import { Tooltip } from '@/core/analytics/generic';
import { BaseTooltip, type StepSettings } from './baseTooltip';

/** Creates a class per step, which is instantiated on every render. */
export const step = (settings: StepSettings) =>
  class extends BaseTooltip {
    constructor(isTablet: boolean) {
      super(isTablet, settings);
    }
  };

/** Continues by its button. */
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

/** Highlights an element that the customer may press; has neither button nor counter. */
export const learnStep = ({ content, ...settings }: StepSettings) =>
  step({
    width: 'fluid',
    overlay: { closeOnChildInteraction: false },
    content: { showButton: false, showProgress: false, ...content },
    ...settings,
  });

/** Makes the whole tooltip a single element for screen readers; a press on it closes it. */
export const closedAnywhere = {
  containerAccessible: true,
  containerAccessibilityHint: 'accessibility.accessibility_tooltip_iorp_container_hint',
} as const;
