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
  /** What earlier versions stored has been taken over. */
  isMerged: boolean;
  home: TooltipFlowsGroup;
  insurance: TooltipFlowsGroup;
  /** By policy number; lives for one run of the app. */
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
 * A group's `show` isn't stored: after a cold start it waits for the first news of one of its flows. Nor is the
 * pause of an advance, which nobody would end: its bubble would take no press any more.
 */
export const tooltipsTransform = createTransform(
  ({ show, flows, ...stored }: TooltipFlowsGroup) => ({
    ...stored,
    flows: flows.map((flow) => ({ ...flow, delaying: false })),
  }),
  (stored): TooltipFlowsGroup => ({ ...stored, show: false }),
  { whitelist: ['home', 'insurance'] },
);

/** The tour as earlier versions of the app stored it; it is merged into the slice above once. */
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
