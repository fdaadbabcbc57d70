import { take } from 'typed-redux-saga';
import { settle } from '@/core/workers/testing';
import * as actions from '../actions';
import type { InsuranceDetailModel } from '../detail/insuranceDetail';
import { runPolicies } from '../testing';
import { needInsuranceDetail } from './needInsuranceDetail';

jest.useFakeTimers();

const detailOf = (key: string) => ({ key }) as InsuranceDetailModel;

type Event = Parameters<ReturnType<typeof runPolicies>['dispatch']>[0];

/** Somebody needs policy A while this happens; what he finds. */
const need = async (events: Event[]) => {
  const found: (string | undefined)[] = [];
  const { dispatch } = runPolicies({}, {}, function* () {
    const detail = yield* needInsuranceDetail('A');
    found.push(detail?.key);
  });
  events.forEach((event) => dispatch(event));
  await settle();
  return found;
};

test.each([
  ['it arrives', [actions.getInsuranceDetailSuccessAction(detailOf('A'))], ['A']],
  ['it fails', [actions.getInsuranceDetailErrorAction()], [undefined]],
  ['the customer leaves it', [actions.cancelInsuranceDetail('A')], [undefined]],
  ['he leaves another one', [actions.cancelInsuranceDetail('B')], []],
  ['he opens another one', [actions.getInsuranceDetailLoadingAction('B')], [undefined]],
  ['the policies are loaded anew', [actions.getInsurancesLoadingAction()], []],
])('the wait for a policy, when %s', async (_, events, found) => {
  expect(await need(events)).toEqual(found);
});

test('an open policy is not loaded again', async () => {
  const { dispatch, types } = runPolicies({}, {}, function* () {
    yield* take('NEED');
    yield* needInsuranceDetail('A');
  });
  dispatch(actions.getInsuranceDetailSuccessAction(detailOf('A')));
  dispatch({ type: 'NEED' });
  expect(types()).toEqual(['GET_INSURANCE_DETAIL_SUCCESS', 'NEED']);
});
