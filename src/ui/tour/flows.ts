export const TooltipWalkthroughFlowsGroups = {
  home: 'home',
  insurance: 'insurance',
} as const;
export type TooltipWalkthroughFlowsGroups = keyof typeof TooltipWalkthroughFlowsGroups;

export const TooltipWalkthroughFlows = {
  homeTutorial: 'homeTutorial',
  insuranceTutorial: 'insuranceTutorial',
  insuranceCarLearn: 'insuranceCarLearn',
  insuranceHealthLearn: 'insuranceHealthLearn',
  insuranceHomeLearn: 'insuranceHomeLearn',
  insuranceIORPQuestionnaireAlert: 'insuranceIORPQuestionnaireAlert',
  homeAccidentOpenLearn: 'homeAccidentOpenLearn',
} as const;
export type TooltipWalkthroughFlows = keyof typeof TooltipWalkthroughFlows;

export const TooltipWalkthroughFlowStatus = {
  disabled: 'disabled',
  enabled: 'enabled',
  done: 'done',
} as const;
export type TooltipWalkthroughFlowStatus = keyof typeof TooltipWalkthroughFlowStatus;

export const TooltipIds = {
  test: 'test',
  homeTutorialHeaderStep: 'homeTutorialHeaderStep',
  homeTutorialLoyaltyStep: 'homeTutorialLoyaltyStep',
  homeTutorialMenuStep: 'homeTutorialMenuStep',
  homeTutorialServicesStep: 'homeTutorialServicesStep',
  insuranceTutorialHeaderStep: 'insuranceTutorialHeaderStep',
  insuranceTutorialCardStep: 'insuranceTutorialCardStep',
  insuranceTutorialFooterStep: 'insuranceTutorialFooterStep',
  insuranceCarLearnFooterStep: 'insuranceCarLearnFooterStep',
  insuranceCarLearnButtonStep: 'insuranceCarLearnButtonStep',
  insuranceHealthLearnFooterStep: 'insuranceHealthLearnFooterStep',
  insuranceHealthLearnButtonStep: 'insuranceHealthLearnButtonStep',
  insuranceHomeLearnFooterStep: 'insuranceHomeLearnFooterStep',
  insuranceHomeLearnButtonStep: 'insuranceHomeLearnButtonStep',
  insuranceIORPQuestionnaireAlertStep: 'insuranceIORPQuestionnaireAlertStep',
  homeAccidentOpenMenuStep: 'homeAccidentOpenMenuStep',
  homeAccidentOpenAccidentsStep: 'homeAccidentOpenAccidentsStep',
} as const;
export type TooltipIds = keyof typeof TooltipIds;

export interface TooltipFlow {
  group: TooltipWalkthroughFlowsGroups;
  type: TooltipWalkthroughFlows;
  status: TooltipWalkthroughFlowStatus;
  steps: readonly TooltipIds[];
  currentStep: TooltipIds;
  /** The business condition is met; for the home tutorial: it has a loyalty step. */
  conditionalMet: boolean;
  /** Lower numbers are shown first. */
  priority: number;
  /** True during the delay between two steps. */
  delaying: boolean;
  /** Only the tooltip's button continues the flow. */
  mandatory: boolean;
  /** Chance in percent that the flow is enabled once its condition is met. */
  showChance: number;
}

export type FlowName = Pick<TooltipFlow, 'group' | 'type'>;

export interface TooltipFlowsGroup {
  type: TooltipWalkthroughFlowsGroups;
  /** The group may show a flow. */
  show: boolean;
  flows: readonly TooltipFlow[];
}

type Steps = readonly [TooltipIds, ...TooltipIds[]];

const waiting = (group: TooltipWalkthroughFlowsGroups, type: TooltipWalkthroughFlows, steps: Steps) => ({
  group,
  type,
  status: TooltipWalkthroughFlowStatus.disabled,
  steps,
  currentStep: steps[0],
  conditionalMet: false,
  delaying: false,
});

/** Introduces a screen, once. */
const tutorial = (...flow: Parameters<typeof waiting>): TooltipFlow => ({
  ...waiting(...flow),
  priority: 1,
  mandatory: true,
  showChance: 100,
});

/** Occasionally highlights a service that the customer has. */
const learn = (...flow: Parameters<typeof waiting>): TooltipFlow => ({
  ...waiting(...flow),
  priority: 2,
  mandatory: false,
  showChance: 60,
});

export const defaultHomeFlows: TooltipFlowsGroup = {
  type: 'home',
  show: true,
  flows: [
    tutorial('home', 'homeTutorial', [
      'homeTutorialHeaderStep',
      'homeTutorialLoyaltyStep',
      'homeTutorialMenuStep',
      'homeTutorialServicesStep',
    ]),
    learn('home', 'homeAccidentOpenLearn', ['homeAccidentOpenMenuStep', 'homeAccidentOpenAccidentsStep']),
  ],
};

export const defaultInsuranceFlows: TooltipFlowsGroup = {
  type: 'insurance',
  show: true,
  flows: [
    tutorial('insurance', 'insuranceTutorial', [
      'insuranceTutorialHeaderStep',
      'insuranceTutorialCardStep',
      'insuranceTutorialFooterStep',
    ]),
    learn('insurance', 'insuranceCarLearn', ['insuranceCarLearnFooterStep', 'insuranceCarLearnButtonStep']),
    learn('insurance', 'insuranceHealthLearn', [
      'insuranceHealthLearnFooterStep',
      'insuranceHealthLearnButtonStep',
    ]),
    learn('insurance', 'insuranceHomeLearn', [
      'insuranceHomeLearnFooterStep',
      'insuranceHomeLearnButtonStep',
    ]),
  ],
};
