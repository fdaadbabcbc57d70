import type { Dispatch, Middleware, UnknownAction } from 'redux';
import {
  GET_USER_BY_CODE_USER_SUCCESS,
  REGISTER_DEVICE_ERROR,
  REGISTER_DEVICE_SUCCESS,
} from '@/access/actionTypes';
import type { AccidentModel } from '@/policies/model/claims/accident';
import { APERTO } from '@/policies/model/claims/statuses';
import { Analytics } from '@/core/analytics/analytics';
import { formatDateStringTo } from '@/core/formatters/dates';
import { random } from '@/core/random';
import type { RootState } from '@/core/state';
import { ServiceType } from '@/core/kinds/serviceType';
import { IORP_DATE_FORMAT } from '@/policies/model/pension/dates';
import { GET_ACCIDENTS_BY_USER_SUCCESS, GET_INSURANCE_DETAIL_SUCCESS } from '@/policies/model/actionTypes';
import type { InsuranceDetailModel } from '@/policies/model/detail/insuranceDetail';
import { showQuestionnaireAlertBy } from '@/policies/model/detail/questionnaireAlert';
import { GET_SERVICES_SUCCESS } from '@/services/catalogue/actionTypes';
import type { ServicesModel } from '@/services/catalogue/models/services';
import { TOOLTIPS_UPDATE_FLOW_CONDITIONAL, WALKTHROUGHS_REHYDRATE } from '@/ui/tour/actionTypes';
import {
  tooltipsMergeWalkthroughsAction,
  tooltipsUpdateFlowConditionalAction,
  tooltipsUpdateFlowStatusAction,
  tooltipsUpdateIorpAlertsAction,
  tooltipsUpdateIsRegisteredStatusAction,
} from '@/ui/tour/actions';
import type { WalkthroughState } from '@/ui/tour/state';

interface Store {
  dispatch: Dispatch<UnknownAction>;
  getState: () => RootState;
}

type Event =
  | { type: typeof GET_USER_BY_CODE_USER_SUCCESS }
  | { type: typeof REGISTER_DEVICE_SUCCESS }
  | { type: typeof REGISTER_DEVICE_ERROR }
  | { type: typeof GET_SERVICES_SUCCESS; payload: ServicesModel }
  | { type: typeof GET_ACCIDENTS_BY_USER_SUCCESS; payload: AccidentModel[] }
  | { type: typeof GET_INSURANCE_DETAIL_SUCCESS; payload: InsuranceDetailModel }
  | { type: typeof WALKTHROUGHS_REHYDRATE; key: string; payload?: Partial<WalkthroughState> }
  | ReturnType<typeof tooltipsUpdateFlowConditionalAction>;

type Condition = ReturnType<typeof tooltipsUpdateFlowConditionalAction>['payload'];

/**
 * Enables the flow at random even if its condition is met, so that the customer doesn't see it at every
 * login.
 */
const enableFlowByChance = ({ dispatch, getState }: Store, { group, type, conditionalMet }: Condition) => {
  if (type === 'homeTutorial') {
    dispatch(tooltipsUpdateFlowStatusAction({ group, type, status: 'enabled' }));
    return;
  }
  const flow = getState().tooltips[group].flows.find((known) => known.type === type);
  if (!flow) return;
  const isPicked = Math.floor(random.next() * 100) <= flow.showChance;
  const status = conditionalMet && isPicked ? 'enabled' : 'disabled';
  dispatch(tooltipsUpdateFlowStatusAction({ group, type, status }));
};

const servicesToLearn = [
  { type: 'insuranceCarLearn', service: ServiceType.towTruck },
  { type: 'insuranceHealthLearn', service: ServiceType.booking },
  { type: 'insuranceHomeLearn', service: ServiceType.homeAssistance },
] as const;

const learnServices = ({ dispatch }: Store, { items }: ServicesModel) => {
  for (const { type, service } of servicesToLearn) {
    const conditionalMet = items.some((card) => card.service === service && card.active);
    dispatch(tooltipsUpdateFlowConditionalAction({ group: 'insurance', type, conditionalMet }));
    if (conditionalMet) Analytics.triggers.onTriggerEventEnabled(service);
  }
};

const remindOfQuestionnaire = ({ dispatch }: Store, insurance: InsuranceDetailModel) => {
  const { iorpProduct, iorpExtension, validityDate, number } = insurance;
  if (!iorpProduct || !iorpExtension?.questionnaireAlertCounter) return;
  const isDue = showQuestionnaireAlertBy({
    creationDate: formatDateStringTo(validityDate, IORP_DATE_FORMAT),
    lastEditDate: iorpExtension.questionnaireLastEditDate,
    rawCounter: iorpExtension.questionnaireAlertCounter,
  });
  if (isDue) dispatch(tooltipsUpdateIorpAlertsAction({ insuranceNumber: number, status: 'toShow' }));
};

type Reactions = { [Type in Event['type']]: (store: Store, event: Extract<Event, { type: Type }>) => void };

const reactions: Reactions = {
  [GET_USER_BY_CODE_USER_SUCCESS]: () => Analytics.navigation.setHome(),
  [REGISTER_DEVICE_SUCCESS]: ({ dispatch }) => dispatch(tooltipsUpdateIsRegisteredStatusAction(true)),
  [REGISTER_DEVICE_ERROR]: ({ dispatch }) => dispatch(tooltipsUpdateIsRegisteredStatusAction(false)),
  [TOOLTIPS_UPDATE_FLOW_CONDITIONAL]: (store, { payload }) => enableFlowByChance(store, payload),
  [GET_SERVICES_SUCCESS]: (store, { payload }) => learnServices(store, payload),
  [GET_ACCIDENTS_BY_USER_SUCCESS]: ({ dispatch }, { payload: accidents }) =>
    dispatch(
      tooltipsUpdateFlowConditionalAction({
        group: 'home',
        type: 'homeAccidentOpenLearn',
        conditionalMet: accidents.some(({ result }) => result === APERTO),
      }),
    ),
  [GET_INSURANCE_DETAIL_SUCCESS]: (store, { payload }) => remindOfQuestionnaire(store, payload),
  [WALKTHROUGHS_REHYDRATE]: ({ dispatch, getState }, { key, payload }) => {
    if (key === 'walkthroughs' && payload?.flows && !getState().tooltips.isMerged)
      dispatch(tooltipsMergeWalkthroughsAction(payload));
  },
};

/** Updates the tour from the actions of other features, before the reducers handle them. */
export const tooltipsMiddleware: Middleware<object, RootState> = (store) => (next) => (action) => {
  const event = action as Event;
  const react = reactions[event.type] as ((store: Store, event: Event) => void) | undefined;
  react?.(store, event);
  return next(action);
};
