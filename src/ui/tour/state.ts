import { createTransform } from 'redux-persist';
import { defaultHomeFlows, defaultInsuranceFlows, type TooltipFlowsGroup } from './flows';

export const TooltipIORPAlertStatus = { toShow: 'toShow', alreadySeen: 'alreadySeen' } as const;
export type TooltipIORPAlertStatus = keyof typeof TooltipIORPAlertStatus;

/** Services whose information screen opens by itself until it has been closed once. */
export const TooltipsInfo = { weather: 'weather', medicine: 'medicine', accident: 'accident' } as const;
export type TooltipsInfo = keyof typeof TooltipsInfo;

export interface TooltipsState extends Record<TooltipsInfo, boolean> {
  /** Outcome of the last push-device registration. */
  isRegistered: boolean;
  /** The state of earlier versions has been merged. */
  isMerged: boolean;
  home: TooltipFlowsGroup;
  insurance: TooltipFlowsGroup;
  /** By policy number; not persisted. */
  iorpAlerts: Record<string, TooltipIORPAlertStatus>;
}

export const tooltipsInitialState: TooltipsState = {
  isRegistered: false,
  isMerged: false,
  accident: false,
  weather: false,
  medicine: false,
  home: defaultHomeFlows,
  insurance: defaultInsuranceFlows,
  iorpAlerts: {},
};

/**
 * `show` isn't persisted: after a cold start it is false until the status of one of the group's flows is
 * updated. `delaying` is stored as false, because the saga that resets it doesn't survive a restart, and the
 * tooltip ignores presses while it is true.
 */
export const tooltipsTransform = createTransform(
  ({ show, flows, ...stored }: TooltipFlowsGroup) => ({
    ...stored,
    flows: flows.map((flow) => ({ ...flow, delaying: false })),
  }),
  (stored): TooltipFlowsGroup => ({ ...stored, show: false }),
  { whitelist: ['home', 'insurance'] },
);

/** State of the tour as stored by earlier versions; merged once into `TooltipsState`. */
export interface WalkthroughState {
  flows?: {
    home?: { visible?: boolean };
    insurance?: { visible?: boolean };
    openAccidentHealth?: boolean;
    weather?: boolean;
    openMedicine?: boolean;
  };
  canStart: boolean;
}

export const walkthroughInitialState: WalkthroughState = { canStart: false };
