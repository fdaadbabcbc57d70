import { act, fireEvent, screen } from '@testing-library/react';
import type { ComponentType } from 'react';
import { combineReducers, type Reducer, type UnknownAction } from 'redux';
import type { Saga } from 'redux-saga';
import { AgencyModel } from '@/access/models/agency';
import { UserModel } from '@/access/models/user';
import { authInitialState } from '@/access/state';
import { getUrl, type MockResponses, mockEndpoints, getPayload } from '@/core/backend/testing';
import { mockReducer } from '@/core/demo/reducer';
import { renderScreens } from '@/core/navigation/testing';
import type { RootState } from '@/core/state';
import { runWorkers, advanceTimers } from '@/core/workers/testing';
import { ErrorModal } from '@/ui/modals/ErrorModal';
import { SuccessModal } from '@/ui/modals/SuccessModal';
import { requestReducer } from './reducer';
import { actionWatcher } from './watcher';

/** Presses the topmost element with this text, and waits until all that follows has ended. */
export const press = async (text: string) => {
  fireEvent.click(screen.getAllByText(text).at(-1)!);
  await act(advanceTimers);
};

interface Forms<State> {
  customer: ConstructorParameters<typeof UserModel>[0];
  screens: Record<string, ComponentType<any> | null>;
  responses: MockResponses;
  /** Reducers of the feature, besides those that every form needs. */
  slices: { [Name in keyof State]: Reducer<State[Name], any> };
  watchers: Saga[];
}

/** Renders the forms of a feature with their workers and a mocked backend that accepts files. */
export const renderForms = <State extends object>({
  customer,
  screens,
  responses,
  slices,
  watchers,
}: Forms<State>) => {
  const user = new UserModel(customer).with({ knmnv: [] });
  const agency = customer.CodiceAgenzia
    ? new AgencyModel({ CodiceAgenzia: customer.CodiceAgenzia })
    : undefined;
  const auth = { ...authInitialState, token: 'Bearer token', clientCode: '1', user, agency };
  const sent = mockEndpoints({
    StartSession: { data: { SessionId: 'S' } },
    CloseSession: { data: {} },
    ...responses,
  });
  const reducer = combineReducers({
    ...slices,
    auth: () => auth,
    mock: mockReducer,
    request: requestReducer,
  }) as unknown as Reducer<State & Pick<RootState, 'auth' | 'mock' | 'request'>, UnknownAction>;
  const store = runWorkers(reducer, function* () {
    for (const watcher of [...watchers, actionWatcher]) yield* watcher();
  });
  renderScreens(
    { Home: null, ...screens, LoadingModal: null, Error: ErrorModal, Success: SuccessModal },
    store,
  );
  return {
    ...store,
    requestsTo: (end: string) => sent.filter((call) => getUrl(call).endsWith(end)).map(getPayload),
  };
};
