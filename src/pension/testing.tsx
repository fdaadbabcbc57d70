import { act, fireEvent, screen } from '@testing-library/react';
import type { ComponentType } from 'react';
import { combineReducers } from 'redux';
import { UserModel } from '@/access/models/user';
import { authInitialState } from '@/access/state';
import { addressOf, type Answers, answerPaths, fieldsOf } from '@/core/backend/testing';
import { mockReducer } from '@/core/demo/reducer';
import { drawScreens } from '@/core/navigation/testing';
import { runWorkers, settle } from '@/core/workers/testing';
import { requestReducer } from '@/requests/reducer';
import { actionWatcher as requestsWatcher } from '@/requests/watcher';
import { ErrorModal } from '@/ui/modals/ErrorModal';
import { SuccessModal } from '@/ui/modals/SuccessModal';
import { iorpReducer } from './reducer';
import { actionWatcher } from './watcher';

export const press = async (text: string) => {
  fireEvent.click(screen.getAllByText(text).at(-1)!);
  await act(settle);
};

/** Screens of a pension with the workers behind them, over a backend that gives these answers. */
export const openPension = (screens: Record<string, ComponentType<any> | null>, answers: Answers = {}) => {
  const user = new UserModel({ Nome: 'Anna', Cognome: 'Bianchi', CodiceAgenzia: '120' });
  const auth = { ...authInitialState, token: 'Bearer token', clientCode: '1', user };
  const sent = answerPaths({
    StartSession: { data: { SessionId: 'S' } },
    CloseSession: { data: {} },
    ...answers,
  });
  const store = runWorkers(
    combineReducers({ auth: () => auth, mock: mockReducer, request: requestReducer, iorp: iorpReducer }),
    function* () {
      yield* actionWatcher();
      yield* requestsWatcher();
    },
  );
  drawScreens(
    { Home: null, ...screens, LoadingModal: null, Error: ErrorModal, Success: SuccessModal },
    store,
  );
  return {
    ...store,
    sentTo: (end: string) => sent.filter((call) => addressOf(call).endsWith(end)).map(fieldsOf),
  };
};
