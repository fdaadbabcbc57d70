import {
  TOOLTIPS_INCREMENT_FLOW_STEP,
  TOOLTIPS_MERGE_WALKTHROUGHS,
  TOOLTIPS_UPDATE_FLOW_CONDITIONAL,
  TOOLTIPS_UPDATE_FLOW_STATUS,
  TOOLTIPS_UPDATE_INFO_STATUS,
  TOOLTIPS_UPDATE_IORP_ALERTS,
  TOOLTIPS_UPDATE_IS_REGISTERED_STATUS,
} from './actionTypes';
import type { TooltipsAction } from './actions';
import type { FlowName, TooltipFlow, TooltipWalkthroughFlowsGroups } from './flows';
import {
  tooltipsInitialState,
  walkthroughInitialState,
  type TooltipsState,
  type WalkthroughState,
} from './state';

type FlowChange = (flow: TooltipFlow) => { flow?: Partial<TooltipFlow>; show?: boolean };

const changeFlow = (state: TooltipsState, { group: name, type }: FlowName, change: FlowChange) => {
  const group = state[name];
  const found = group?.flows.find((flow) => flow.type === type);
  if (!found) return state;
  const { flow: changes, show = group.show } = change(found);
  if (!changes) return state;
  const flows = group.flows.map((flow) => (flow === found ? { ...flow, ...changes } : flow));
  return { ...state, [name]: { ...group, show, flows } };
};

const nextStep: FlowChange = ({ steps, currentStep }) => {
  const next = steps[steps.indexOf(currentStep) + 1];
  return next
    ? { flow: { currentStep: next, status: 'enabled', delaying: false } }
    : { flow: { status: 'done', delaying: false }, show: false };
};

const mergeWalkthroughs = (
  state: TooltipsState,
  { flows = {} }: Partial<WalkthroughState>,
): TooltipsState => {
  const tutorialOf =
    (group: TooltipWalkthroughFlowsGroups): FlowChange =>
    () => ({ flow: { status: flows[group]?.visible === false ? 'done' : 'disabled' } });
  const withHome = changeFlow(state, { group: 'home', type: 'homeTutorial' }, tutorialOf('home'));
  return {
    ...changeFlow(withHome, { group: 'insurance', type: 'insuranceTutorial' }, tutorialOf('insurance')),
    isMerged: true,
    accident: flows.openAccidentHealth ?? false,
    weather: flows.weather ?? false,
    medicine: flows.openMedicine ?? false,
  };
};

export const tooltipsReducer = (
  state: TooltipsState = tooltipsInitialState,
  action: TooltipsAction,
): TooltipsState => {
  switch (action.type) {
    case TOOLTIPS_UPDATE_IS_REGISTERED_STATUS:
      return { ...state, isRegistered: action.payload };

    case TOOLTIPS_UPDATE_FLOW_CONDITIONAL: {
      const { type, conditionalMet } = action.payload;
      const dropsLoyalty = type === 'homeTutorial' && !conditionalMet;
      return changeFlow(state, action.payload, ({ steps }) => ({
        flow: {
          conditionalMet,
          steps: dropsLoyalty ? steps.filter((step) => step !== 'homeTutorialLoyaltyStep') : steps,
        },
      }));
    }

    case TOOLTIPS_UPDATE_FLOW_STATUS: {
      const { status } = action.payload;
      return changeFlow(state, action.payload, (flow) =>
        flow.status === 'done' ? {} : { flow: { status }, show: status !== 'done' },
      );
    }

    case TOOLTIPS_INCREMENT_FLOW_STEP: {
      const { delaying } = action.payload;
      return changeFlow(state, action.payload, (flow) => {
        // A flow closed during the pause of its advance stays closed.
        if (flow.status === 'done') return {};
        return delaying ? { flow: { status: 'disabled', delaying } } : nextStep(flow);
      });
    }

    case TOOLTIPS_UPDATE_INFO_STATUS:
      return { ...state, [action.payload.info]: action.payload.status };

    case TOOLTIPS_MERGE_WALKTHROUGHS:
      return mergeWalkthroughs(state, action.payload);

    case TOOLTIPS_UPDATE_IORP_ALERTS: {
      const { insuranceNumber, status } = action.payload;
      if (state.iorpAlerts[insuranceNumber] === 'alreadySeen') return state;
      return { ...state, iorpAlerts: { ...state.iorpAlerts, [insuranceNumber]: status } };
    }

    default:
      return state;
  }
};

/** Holds what earlier versions stored until it has been merged. */
export const walkthroughReducer = (state: WalkthroughState = walkthroughInitialState): WalkthroughState =>
  state;
