import { delay } from 'typed-redux-saga';
import { advanceTimers } from '@/core/workers/testing';
import * as actions from '../actions';
import type { DocumentRecord } from '../documents/documentRecord';
import { runPolicyWorkers } from '../testing';
import { loadPart } from './loadPart';

jest.useFakeTimers();

const documents: DocumentRecord[] = [{ Etichetta: 'Condizioni' }];

const load = async (
  hasResponse: boolean,
  ...events: ReturnType<typeof actions.getInsuranceDetailLoadingAction>[]
) => {
  const app = runPolicyWorkers({}, {}, function* () {
    yield* loadPart('A', 'documents', {
      *fetch() {
        yield* delay(1);
        if (!hasResponse) throw new Error();
        return documents;
      },
      success: actions.getInsuranceDetailDocumentsSuccess,
      error: actions.getInsuranceDetailDocumentsError,
    });
  });
  events.forEach((event) => app.dispatch(event));
  await advanceTimers();
  return app.getState();
};

test('a late response is cached for its policy, and never shown with another', async () => {
  const { insurances, cache } = await load(true, actions.getInsuranceDetailLoadingAction('B'));
  expect(insurances.insurance.documents.data).toEqual([]);
  expect(cache.insurances.A?.documents).toBe(documents);
});

test.each([
  ['a response', true, { loading: false, error: false, data: documents }],
  ['an error', false, { loading: false, error: true, data: [] }],
])('%s is stored in the open policy', async (_, hasResponse, expected) => {
  const { insurances } = await load(hasResponse, actions.getInsuranceDetailLoadingAction('A'));
  expect(insurances.insurance.documents).toEqual(expected);
});
