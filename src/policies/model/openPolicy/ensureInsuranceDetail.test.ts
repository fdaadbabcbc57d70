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
  ['ends with the policy once it is loaded', [actions.getInsuranceDetailSuccessAction(detailOf('A'))], ['A']],
  ['ends without a policy if it fails to load', [actions.getInsuranceDetailErrorAction()], [undefined]],
  ['ends without a policy if the customer closes it', [actions.cancelInsuranceDetail('A')], [undefined]],
  ['continues if the customer closes another policy', [actions.cancelInsuranceDetail('B')], []],
  [
    'ends without a policy if the customer opens another one',
    [actions.getInsuranceDetailLoadingAction('B')],
    [undefined],
  ],
  ['continues if the list of policies is reloaded', [actions.getInsurancesLoadingAction()], []],
])('waiting for a policy %s', async (_, events, found) => {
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
