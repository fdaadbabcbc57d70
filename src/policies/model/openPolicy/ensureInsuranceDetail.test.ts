import { take } from 'typed-redux-saga';
import { advanceTimers } from '@/core/workers/testing';
import * as actions from '../actions';
import type { InsuranceDetailModel } from '../detail/insuranceDetail';
import { runPolicyWorkers } from '../testing';
import { ensureInsuranceDetail } from './ensureInsuranceDetail';

jest.useFakeTimers();

const detailOf = (key: string) => ({ key }) as InsuranceDetailModel;

type Event = Parameters<ReturnType<typeof runPolicyWorkers>['dispatch']>[0];

/** Waits for policy A while the events are dispatched, and returns the keys of the policies it got. */
const waitForPolicyA = async (events: Event[]) => {
  const found: (string | undefined)[] = [];
  const { dispatch } = runPolicyWorkers({}, {}, function* () {
    const detail = yield* ensureInsuranceDetail('A');
    found.push(detail?.key);
  });
  events.forEach((event) => dispatch(event));
  await advanceTimers();
  return found;
};

test.each([
  ['it arrives', [actions.getInsuranceDetailSuccessAction(detailOf('A'))], ['A']],
  ['it fails', [actions.getInsuranceDetailErrorAction()], [undefined]],
  ['the customer leaves it', [actions.cancelInsuranceDetail('A')], [undefined]],
  ['the customer leaves another one', [actions.cancelInsuranceDetail('B')], []],
  ['the customer opens another one', [actions.getInsuranceDetailLoadingAction('B')], [undefined]],
  ['the policies are reloaded', [actions.getInsurancesLoadingAction()], []],
])('waiting for a policy when %s', async (_, events, found) => {
  expect(await waitForPolicyA(events)).toEqual(found);
});

test('an open policy is not loaded again', async () => {
  const { dispatch, types } = runPolicyWorkers({}, {}, function* () {
    yield* take('NEED');
    yield* ensureInsuranceDetail('A');
  });
  dispatch(actions.getInsuranceDetailSuccessAction(detailOf('A')));
  dispatch({ type: 'NEED' });
  expect(types()).toEqual(['GET_INSURANCE_DETAIL_SUCCESS', 'NEED']);
});
