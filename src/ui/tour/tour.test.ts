import { InsuranceTypes } from '@/core/kinds/insuranceTypes';
import { ServiceType } from '@/core/kinds/serviceType';
import { random } from '@/core/random';
import { logEvent } from '@/platform/thirdParty/analytics';
import { GET_ACCIDENTS_BY_USER_SUCCESS, GET_INSURANCE_DETAIL_SUCCESS } from '@/policies/model/actionTypes';
import { GET_SERVICES_SUCCESS } from '@/services/catalogue/actionTypes';
import { WALKTHROUGHS_REHYDRATE } from './actionTypes';
import {
  tooltipsIncrementFlowStepAction,
  tooltipsUpdateFlowConditionalAction,
  tooltipsUpdateFlowStatusAction,
  tooltipsUpdateIorpAlertsAction,
} from './actions';
import type {
  TooltipWalkthroughFlows,
  TooltipWalkthroughFlowsGroups,
  TooltipWalkthroughFlowStatus,
} from './flows';
import { getTooltipWalkthroughFlowByGroup } from './selectors';
import { tooltipsTransform } from './state';
import { createTourStore } from './testing';

jest.mock('@/platform/thirdParty/analytics');

const home = { group: 'home', type: 'homeTutorial' } as const;
const claims = { group: 'home', type: 'homeAccidentOpenLearn' } as const;

const { next } = random;
beforeEach(() => {
  jest.useFakeTimers();
  random.next = () => 0;
});
afterEach(() => {
  jest.useRealTimers();
  random.next = next;
});

type Store = ReturnType<typeof createTourStore>;
const shown = (store: Store, group: TooltipWalkthroughFlowsGroups = 'home') => {
  const flow = getTooltipWalkthroughFlowByGroup(store.getState(), group);
  return flow && [flow.type, flow.status, flow.currentStep];
};
const statusOf = (store: Store, { group, type }: { group: TooltipWalkthroughFlowsGroups; type: string }) =>
  store.getState().tooltips[group].flows.find((flow) => flow.type === type)?.status;
const advance = (store: Store, flow: typeof home | typeof claims = home) =>
  store.dispatch(tooltipsIncrementFlowStepAction({ ...flow, delaying: true }));

test('the tutorial without loyalty shows its three steps with a delay between them, and only once', async () => {
  const store = createTourStore();
  store.dispatch(tooltipsUpdateFlowConditionalAction({ ...home, conditionalMet: false }));
  store.dispatch(tooltipsUpdateFlowStatusAction({ ...claims, status: 'enabled' }));
  expect(shown(store)).toEqual(['homeTutorial', 'enabled', 'homeTutorialHeaderStep']);

  advance(store);
  await jest.advanceTimersByTimeAsync(499);
  expect(shown(store)).toEqual(['homeTutorial', 'disabled', 'homeTutorialHeaderStep']);
  await jest.advanceTimersByTimeAsync(1);
  expect(shown(store)).toEqual(['homeTutorial', 'enabled', 'homeTutorialMenuStep']);

  advance(store);
  await jest.runAllTimersAsync();
  advance(store);
  await jest.runAllTimersAsync();
  expect(shown(store)).toBeUndefined();

  store.dispatch(tooltipsUpdateFlowConditionalAction({ ...home, conditionalMet: true }));
  expect(shown(store)).toBeUndefined();
  store.dispatch(tooltipsUpdateFlowStatusAction({ ...claims, status: 'enabled' }));
  expect(shown(store)).toEqual(['homeAccidentOpenLearn', 'enabled', 'homeAccidentOpenMenuStep']);
});

test('a flow closed during the delay between two steps stays closed', async () => {
  const store = createTourStore();
  store.dispatch(tooltipsUpdateFlowStatusAction({ ...claims, status: 'enabled' }));
  advance(store, claims);
  store.dispatch(tooltipsUpdateFlowStatusAction({ ...claims, status: 'done' }));
  await jest.runAllTimersAsync();
  expect(statusOf(store, claims)).toBe('done');
});

test('`delaying` is not persisted', () => {
  const store = createTourStore();
  store.dispatch(tooltipsUpdateFlowStatusAction({ ...home, status: 'enabled' }));
  advance(store);
  const { tooltips } = store.getState();
  const stored = tooltipsTransform.in(tooltips.home, 'home', tooltips);
  expect(stored).toMatchObject({ flows: [{ delaying: false, currentStep: 'homeTutorialHeaderStep' }, {}] });
  expect(stored).not.toHaveProperty('show');
});

test.each<[string, string, number, TooltipWalkthroughFlowStatus]>([
  ['an open claim', 'APERTO', 0.609, 'enabled'],
  ['an open claim that is not drawn', 'APERTO', 0.61, 'disabled'],
  ['a closed claim', 'CHIUSO', 0, 'disabled'],
])('%s sets the status of the claims flow', (_, result, chance, status) => {
  random.next = () => chance;
  const store = createTourStore();
  store.dispatch(tooltipsUpdateFlowStatusAction({ ...claims, status: 'enabled' }));
  store.dispatch({ type: GET_ACCIDENTS_BY_USER_SUCCESS, payload: [{ result: 'RESPINTO' }, { result }] });
  expect(statusOf(store, claims)).toBe(status);
});

test('active services enable their learn flows', () => {
  const store = createTourStore();
  const items = [
    { service: ServiceType.towTruck, active: false },
    { service: ServiceType.booking, active: true },
  ];
  store.dispatch({ type: GET_SERVICES_SUCCESS, payload: { items } });
  const statuses = ['insuranceCarLearn', 'insuranceHealthLearn', 'insuranceHomeLearn'].map((type) =>
    statusOf(store, { group: 'insurance', type }),
  );
  expect(statuses).toEqual(['disabled', 'enabled', 'disabled']);
  expect(jest.mocked(logEvent).mock.calls).toEqual([['diretta_abilitato']]);
});

test('the stored state of earlier versions is merged once', () => {
  const store = createTourStore();
  const rehydrate = (key: string, flows?: object) =>
    store.dispatch({ type: WALKTHROUGHS_REHYDRATE, key, payload: { flows } });

  rehydrate('tooltips', { home: { visible: false } });
  rehydrate('walkthroughs');
  expect(store.getState().tooltips.isMerged).toBe(false);

  rehydrate('walkthroughs', { home: { visible: false }, openMedicine: true });
  rehydrate('walkthroughs', { insurance: { visible: false }, weather: true });
  expect(store.getState().tooltips).toMatchObject({ isMerged: true, medicine: true, weather: false });
  expect(statusOf(store, home)).toBe('done');
  expect(statusOf(store, { group: 'insurance', type: 'insuranceTutorial' })).toBe('disabled');
});

const { auto, business, family, saves } = InsuranceTypes;
test.each<[string, Parameters<typeof createTourStore>[0], TooltipWalkthroughFlows[], string | undefined]>([
  ['no policy', undefined, ['insuranceTutorial'], undefined],
  [
    'any policy during the first tour',
    { type: business },
    ['insuranceCarLearn', 'insuranceTutorial'],
    'insuranceTutorial',
  ],
  ['a car with tow truck', { type: auto, hasTowTruck: true }, ['insuranceCarLearn'], 'insuranceCarLearn'],
  ['a car without a tow truck', { type: auto, hasTowTruck: false }, ['insuranceCarLearn'], undefined],
  ['a family without booking', { type: family, hasTowTruck: true }, ['insuranceHealthLearn'], undefined],
  [
    'a pension',
    { type: saves, iorpProduct: 'PIP' },
    ['insuranceCarLearn'],
    'insuranceIORPQuestionnaireAlert',
  ],
])('the tour shows the right flow for %s', (_, policy, enabled, offered) => {
  const store = createTourStore(policy && { number: '42', ...policy });
  enabled.forEach((type) =>
    store.dispatch(tooltipsUpdateFlowStatusAction({ group: 'insurance', type, status: 'enabled' })),
  );
  store.dispatch(tooltipsUpdateIorpAlertsAction({ insuranceNumber: '42', status: 'toShow' }));
  expect(shown(store, 'insurance')?.[0]).toBe(offered);
});

test('a pension without a questionnaire shows the reminder until it has been closed', () => {
  jest.setSystemTime(Date.UTC(2026, 0, 1));
  const pension = {
    type: saves,
    number: '42',
    iorpProduct: 'PIP',
    validityDate: '2020-05-01T00:00:00',
    iorpExtension: { questionnaireAlertCounter: '1' },
  };
  const store = createTourStore(pension);
  const load = () => store.dispatch({ type: GET_INSURANCE_DETAIL_SUCCESS, payload: pension });

  load();
  expect(shown(store, 'insurance')?.[0]).toBe('insuranceIORPQuestionnaireAlert');
  store.dispatch(tooltipsUpdateIorpAlertsAction({ insuranceNumber: '42', status: 'alreadySeen' }));
  load();
  expect(shown(store, 'insurance')).toBeUndefined();
});
