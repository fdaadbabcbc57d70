import type { MockResponses } from '@/core/backend/testing';
import type { RootState } from '@/core/state';
import { advanceTimers } from '@/core/workers/testing';
import * as actions from '../actions';
import { minimalDetailRecord } from '../detail/testing';
import { getInsuranceRefreshDataLoaded } from '../selectors/refreshed';
import { car, runWithPolicies } from './testing';

jest.useFakeTimers({ now: new Date(2026, 5, 1) });

const open = actions.getInsuranceDetailLoadingAction;
const refresh = actions.getInsuranceDetailRefreshLoadingAction;

const openFirst = async (isActive: boolean, responses?: MockResponses) => {
  const policies = { A: { ...car, NomeProdotto: 'Old' }, B: car };
  const app = runWithPolicies(policies, responses);
  app.dispatch(open('A', isActive));
  await advanceTimers();
  policies.A.NomeProdotto = 'New';
  return app;
};

test('a refresh reloads a policy, keeps it archived, and never clears its screen', async () => {
  const { dispatch, policy, subscribe, requestsTo, types, getState } = await openFirst(false);
  const seen = new Set<string | undefined>();
  subscribe(() => queueMicrotask(() => seen.add(policy().detail.data?.productName)));
  const isLoaded = () => getInsuranceRefreshDataLoaded(getState() as unknown as RootState);
  dispatch(refresh('A'));
  expect(isLoaded()).toBe(false);
  await advanceTimers();

  expect(isLoaded()).toBe(true);
  expect([...seen]).toEqual(['Old', 'New']);
  expect(policy().detail).toMatchObject({ loadingRefresh: false, data: { key: 'A', isActive: false } });
  expect(types()).toContain('GET_INSURANCES_LOADING');
  expect(requestsTo('GetDocumentiByPolizza')).toHaveLength(2);
  dispatch(open('A', false));
  await advanceTimers();
  expect(requestsTo('GetDettaglioEstesoPolizza')).toHaveLength(2);
});

test('opening another policy cancels a refresh', async () => {
  const { dispatch, policy, types } = await openFirst(true);
  dispatch(refresh('A'));
  dispatch(open('B'));
  await advanceTimers();
  expect(policy()).toMatchObject({ key: 'B', detail: { data: { key: 'B' } } });
  expect(types()).not.toContain('GET_INSURANCES_LOADING');
});

test('a refresh that fails leaves the policy as it was', async () => {
  let isRefused = false;
  const { dispatch, policy } = await openFirst(true, {
    GetDettaglioEstesoPolizza: () =>
      isRefused ? { status: 500 } : { data: { ...minimalDetailRecord, ...car } },
    'GetDocumentiByPolizza/v1.0': { status: 500 },
  });
  isRefused = true;
  dispatch(refresh('A'));
  expect(policy().detail.loadingRefresh).toBe(true);
  await advanceTimers();
  expect(policy()).toMatchObject({
    detail: { loadingRefresh: false, error: false, data: { key: 'A' } },
    agency: { loading: false, data: { agencyCode: '100' } },
    documents: { loading: false, error: true },
  });
});
