import { createReducer, type ActionsOf } from '@/core/createReducer';
import type * as actions from './actions';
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

export const tooltipsReducer = createReducer<TooltipsState, ActionsOf<typeof actions>>(tooltipsInitialState, {
  TOOLTIPS_UPDATE_IS_REGISTERED_STATUS: (isRegistered) => ({ isRegistered }),

  TOOLTIPS_UPDATE_FLOW_CONDITIONAL: ({ conditionalMet, ...name }, state) => {
    const dropsLoyalty = name.type === 'homeTutorial' && !conditionalMet;
    return changeFlow(state, name, ({ steps }) => ({
      flow: {
        conditionalMet,
        steps: dropsLoyalty ? steps.filter((step) => step !== 'homeTutorialLoyaltyStep') : steps,
      },
    }));
  },

  TOOLTIPS_UPDATE_FLOW_STATUS: ({ status, ...name }, state) =>
    changeFlow(state, name, (flow) =>
      flow.status === 'done' ? {} : { flow: { status }, show: status !== 'done' },
    ),

  TOOLTIPS_INCREMENT_FLOW_STEP: ({ delaying, ...name }, state) =>
    changeFlow(state, name, (flow) => {
      // A flow that was closed during the delay between two steps stays closed.
      if (flow.status === 'done') return {};
      return delaying ? { flow: { status: 'disabled', delaying } } : nextStep(flow);
    }),

  TOOLTIPS_UPDATE_INFO_STATUS: ({ info, status }) => ({ [info]: status }),

  TOOLTIPS_MERGE_WALKTHROUGHS: (stored, state) => mergeWalkthroughs(state, stored),

  TOOLTIPS_UPDATE_IORP_ALERTS: ({ insuranceNumber, status }, { iorpAlerts }) =>
    iorpAlerts[insuranceNumber] === 'alreadySeen'
      ? {}
      : { iorpAlerts: { ...iorpAlerts, [insuranceNumber]: status } },
});

/** Holds the state of earlier versions until it is merged into `tooltips`. */
export const walkthroughReducer = createReducer(walkthroughInitialState, {});
