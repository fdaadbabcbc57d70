import type { FlowName, TooltipFlow, TooltipWalkthroughFlowStatus } from './flows';
import type { TooltipIORPAlertStatus, TooltipsInfo, WalkthroughState } from './state';
import {
  TOOLTIPS_INCREMENT_FLOW_STEP,
  TOOLTIPS_MERGE_WALKTHROUGHS,
  TOOLTIPS_UPDATE_FLOW_CONDITIONAL,
  TOOLTIPS_UPDATE_FLOW_STATUS,
  TOOLTIPS_UPDATE_INFO_STATUS,
  TOOLTIPS_UPDATE_IORP_ALERTS,
  TOOLTIPS_UPDATE_IS_REGISTERED_STATUS,
} from './actionTypes';

export const tooltipsUpdateIsRegisteredStatusAction = (payload: boolean) =>
  ({ type: TOOLTIPS_UPDATE_IS_REGISTERED_STATUS, payload }) as const;

export const tooltipsUpdateFlowConditionalAction = (payload: FlowName & { conditionalMet: boolean }) =>
  ({ type: TOOLTIPS_UPDATE_FLOW_CONDITIONAL, payload }) as const;

export const tooltipsUpdateFlowStatusAction = (
  payload: FlowName & { status: TooltipWalkthroughFlowStatus },
) => ({ type: TOOLTIPS_UPDATE_FLOW_STATUS, payload }) as const;

/** With `delaying`, the step is hidden at once and the next one follows after a delay. */
export const tooltipsIncrementFlowStepAction = (payload: FlowName & Pick<TooltipFlow, 'delaying'>) =>
  ({ type: TOOLTIPS_INCREMENT_FLOW_STEP, payload }) as const;

export const tooltipsUpdateInfoStatusAction = (payload: { info: TooltipsInfo; status: boolean }) =>
  ({ type: TOOLTIPS_UPDATE_INFO_STATUS, payload }) as const;

export const tooltipsMergeWalkthroughsAction = (payload: Partial<WalkthroughState>) =>
  ({ type: TOOLTIPS_MERGE_WALKTHROUGHS, payload }) as const;

export const tooltipsUpdateIorpAlertsAction = (payload: {
  insuranceNumber: string;
  status: TooltipIORPAlertStatus;
}) => ({ type: TOOLTIPS_UPDATE_IORP_ALERTS, payload }) as const;
