import { act, fireEvent, screen } from '@testing-library/react';
import { combineReducers } from 'redux';
import { authInitialState } from '@/access/state';
import { UserModel } from '@/access/models/user';
import { type Answers, answerPaths, fieldsOf, addressOf } from '@/core/backend/testing';
import { mockReducer } from '@/core/demo/reducer';
import { InsuranceTypes } from '@/core/kinds/insuranceTypes';
import { drawScreens } from '@/core/navigation/testing';
import { runWorkers, settle } from '@/core/workers/testing';
import { cacheReducer } from '@/policies/model/cache/reducer';
import { bare } from '@/policies/model/detail/testing';
import { insurancesReducer } from '@/policies/model/reducer';
import { requestReducer } from '@/requests/reducer';
import { actionWatcher as requestsWatcher } from '@/requests/watcher';
import { servicesReducer } from '@/services/catalogue/reducer';
import { ErrorModal } from '@/ui/modals/ErrorModal';
import { SuccessModal } from '@/ui/modals/SuccessModal';
import { accidentReducer } from '../reducer';
import { OpenAccidentSummary } from '../summary/OpenAccidentSummary';
import { actionWatcher } from '../watcher';
import { OpenAccidentDetail } from './OpenAccidentDetail';
import { OpenAccidentOtherDataInput } from './OpenAccidentOtherDataInput';

const car = (...plates: string[]) => ({
  EtichettaWeb: "Per l'auto",
  BeniAssicurati: { ListaBeni: plates.map((plate) => ({ MarcaModelloOTarga: plate, RamiGaranzie: [] })) },
});

const policies: Record<string, object> = {
  car: car('GA123BC'),
  cars: car('GA123BC', 'FB456CD'),
  home: { EtichettaWeb: 'Per la casa' },
};

/** The parameters of the screens that begin a claim on this policy, whose key is its number, too. */
export const on = (insuranceId: string, type = InsuranceTypes.auto) => ({
  type,
  insuranceId,
  insuranceNumber: insuranceId,
});

export const press = async (text: string) => {
  fireEvent.click(screen.getAllByText(text).at(-1)!);
  await act(settle);
};

/** The screens of a claim, over a backend that takes it. */
export const openClaims = (answers: Answers = {}, agencyCode = '120') => {
  const user = new UserModel({ Nome: 'Anna', CodiceAgenzia: agencyCode, Email: 'anna@example.it' });
  const auth = { ...authInitialState, token: 'Bearer token', clientCode: '1', user };
  const sent = answerPaths({
    GetDettaglioEstesoPolizza: ({ ChiavePolizza: key }) => ({
      data: { ...bare, NumeroPolizza: key, ...policies[String(key)] },
    }),
    GaranziePolizzaRE: { data: { Esito: { CodiceEsito: 'OK' }, GaranzieCoperte: [] } },
    StartSession: { data: { SessionId: 'S' } },
    CloseSession: { data: {} },
    InvioModuloRichiesta: { data: { Success: true } },
    ...answers,
  });
  const store = runWorkers(
    combineReducers({
      auth: () => auth,
      mock: mockReducer,
      services: servicesReducer,
      insurances: insurancesReducer,
      cache: cacheReducer,
      request: requestReducer,
      openAccident: accidentReducer,
    }),
    function* () {
      yield* actionWatcher();
      yield* requestsWatcher();
    },
  );
  const screens = { OpenAccidentDetail, OpenAccidentOtherDataInput, OpenAccidentSummary };
  drawScreens(
    {
      Home: null,
      ...screens,
      OpenAccidentSearchCartool: null,
      LoadingModal: null,
      Error: ErrorModal,
      Success: SuccessModal,
    },
    store,
  );
  return {
    dispatch: store.dispatch,
    getForm: () => Object.keys(store.getState().request.uploads)[0],
    getDraft: () => store.getState().openAccident,
    sentTo: (end: string) => sent.filter((call) => addressOf(call).endsWith(end)).map(fieldsOf),
  };
};
