import type { Dispatch, Middleware, UnknownAction } from 'redux';
import {
  GET_USER_BY_CODE_USER_SUCCESS,
  REGISTER_DEVICE_ERROR,
  REGISTER_DEVICE_SUCCESS,
} from '@/access/actionTypes';
import type { AccidentModel } from '@/claims/models/accident';
import { APERTO } from '@/claims/models/statuses';
import { Analytics } from '@/core/analytics/analytics';
import { formatDateStringTo } from '@/core/formatters/dates';
import { random } from '@/core/random';
import type { RootState } from '@/core/state';
import { IORP_DATE_FORMAT } from '@/pension/models/dates';
import { GET_ACCIDENTS_BY_USER_SUCCESS, GET_INSURANCE_DETAIL_SUCCESS } from '@/policies/model/actionTypes';
import type { InsuranceDetailModel } from '@/policies/model/detail/insuranceDetail';
import { showQuestionnaireAlertBy } from '@/policies/model/detail/questionnaireAlert';
import { GET_SERVICES_SUCCESS } from '@/services/enabled/actionTypes';
import type { ServicesModel } from '@/services/enabled/models/services';
import { ServiceType } from '@/core/kinds/serviceType';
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

/** A met condition enables its flow by chance only, so that the customer isn't told at every login. */
const drawFlow = ({ dispatch, getState }: Store, { group, type, conditionalMet }: Condition) => {
  if (type === 'homeTutorial') {
    dispatch(tooltipsUpdateFlowStatusAction({ group, type, status: 'enabled' }));
    return;
  }
  const flow = getState().tooltips[group].flows.find((known) => known.type === type);
  if (!flow) return;
  const isDrawn = Math.floor(random.next() * 100) <= flow.showChance;
  const status = conditionalMet && isDrawn ? 'enabled' : 'disabled';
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

const react = (store: Store, event: Event) => {
  switch (event.type) {
    case GET_USER_BY_CODE_USER_SUCCESS:
      Analytics.navigation.setHome();
      break;
    case REGISTER_DEVICE_SUCCESS:
    case REGISTER_DEVICE_ERROR:
      store.dispatch(tooltipsUpdateIsRegisteredStatusAction(event.type === REGISTER_DEVICE_SUCCESS));
      break;
    case TOOLTIPS_UPDATE_FLOW_CONDITIONAL:
      drawFlow(store, event.payload);
      break;
    case GET_SERVICES_SUCCESS:
      learnServices(store, event.payload);
      break;
    case GET_ACCIDENTS_BY_USER_SUCCESS:
      store.dispatch(
        tooltipsUpdateFlowConditionalAction({
          group: 'home',
          type: 'homeAccidentOpenLearn',
          conditionalMet: event.payload.some(({ result }) => result === APERTO),
        }),
      );
      break;
    case GET_INSURANCE_DETAIL_SUCCESS:
      remindOfQuestionnaire(store, event.payload);
      break;
    case WALKTHROUGHS_REHYDRATE:
      if (event.key === 'walkthroughs' && event.payload?.flows && !store.getState().tooltips.isMerged) {
        store.dispatch(tooltipsMergeWalkthroughsAction(event.payload));
      }
  }
};

/** Most features don't know the tour: it learns from their actions, before the reducers apply them. */
export const tooltipsMiddleware: Middleware<object, RootState> = (store) => (next) => (action) => {
  react(store, action as Event);
  return next(action);
};
