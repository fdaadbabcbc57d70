import { act, fireEvent, screen } from '@testing-library/react';
import type { ComponentType } from 'react';
import { combineReducers } from 'redux';
import { UserModel } from '@/access/models/user';
import { authInitialState } from '@/access/state';
import { addressOf, type Answers, answerPaths, fieldsOf } from '@/core/backend/testing';
import { mockReducer } from '@/core/demo/reducer';
import { navigateTo } from '@/core/navigation/navigator';
import { navigatePagerView } from '@/core/navigation/pagerHolder';
import { Screens } from '@/core/navigation/screens';
import { drawScreens } from '@/core/navigation/testing';
import type { RootState } from '@/core/state';
import { runWorkers, settle } from '@/core/workers/testing';
import { cacheReducer } from '@/policies/model/cache/reducer';
import type { DetailRecord } from '@/policies/model/detail/detailRecord';
import { bare } from '@/policies/model/detail/testing';
import { insurancesReducer } from '@/policies/model/reducer';
import { actionWatcher as policiesWatcher } from '@/policies/model/watcher';
import { uploadFileLoading } from '@/requests/actions';
import { requestReducer } from '@/requests/reducer';
import { getFrontForm } from '@/requests/selectors';
import { actionWatcher as requestsWatcher } from '@/requests/watcher';
import { servicesReducer } from '@/services/catalogue/reducer';
import { requestReducer as geolocatorReducer } from '@/services/map/reducer';
import { actionWatcher as mapWatcher } from '@/services/map/watcher';
import { actionWatcher as placesWatcher } from '@/services/places/watcher';
import { ErrorModal } from '@/ui/modals/ErrorModal';
import { SuccessModal } from '@/ui/modals/SuccessModal';
import { BookingDetails } from './host/BookingDetails';
import { bookingFlows, BookingFlowType, type BookingPages } from './models/bookingFlow';
import { bookingReducer } from './reducer';
import { BookingSelection } from './selection/BookingSelection';
import { actionWatcher } from './watcher';

const withRights = (...rights: string[]): Partial<DetailRecord> => ({
  EtichettaWeb: 'Per la persona e la famiglia',
  BeniAssicurati: { ListaBeni: [{ NomeAssicurato: 'ANNA ROSSI;', RamiGaranzie: [] }] },
  InfoAddizionali: rights.map((Chiave) => ({ Chiave, Valore: 'true' })),
});

const policies: Record<string, Partial<DetailRecord>> = {
  all: withRights('abilitaDiretta', 'ricovero', 'extraricovero'),
  daily: { ...withRights('abilitaDiretta', 'ricovero', 'extraricovero'), CodiceTariffa: '10026' },
  none: withRights(),
  home: { ...withRights('abilitaAssistenzaCasa'), EtichettaWeb: 'Per la casa' },
};

export const press = async (text: string) => {
  fireEvent.click(screen.getAllByText(text).at(-1)!);
  await act(settle);
};

/** Begins a booking on the policy "all", and turns it to one of its pages. */
export const openPage = async (type: BookingFlowType, page: BookingPages) => {
  act(() => navigateTo(Screens.booking, { insuranceId: 'all' }));
  await act(settle);
  await press(type === BookingFlowType.recovery ? 'Ricovero' : 'Visite e esami');
  act(() => navigatePagerView(bookingFlows[type].findIndex(({ name }) => name === page)));
  await act(settle);
};

/** The screens of health services, and `others`, over a backend whose policies have their rights for a key. */
export const openHealth = (answers: Answers = {}, others: Record<string, ComponentType<any> | null> = {}) => {
  const user = new UserModel({
    Nome: 'Anna',
    Cognome: 'Rossi',
    CodiceFiscale: 'A',
    Email: 'anna@example.it',
  });
  const auth = { ...authInitialState, token: 'Bearer token', clientCode: '1', user };
  const sent = answerPaths({
    GetDettaglioEstesoPolizza: ({ ChiavePolizza: key }) => ({
      data: { ...bare, NumeroPolizza: key, ...policies[String(key)] },
    }),
    ListaPrestazioni: { data: { Lista_prestazioni: [{ Nome_prestazione: 'ESAMI DEL SANGUE' }] } },
    StartSession: { data: { SessionId: 'S' } },
    CloseSession: { data: {} },
    ...answers,
  });
  const store = runWorkers(
    combineReducers({
      auth: () => auth,
      mock: mockReducer,
      services: servicesReducer,
      geolocator: geolocatorReducer,
      insurances: insurancesReducer,
      cache: cacheReducer,
      request: requestReducer,
      booking: bookingReducer,
    }),
    function* () {
      yield* actionWatcher();
      yield* policiesWatcher();
      yield* requestsWatcher();
      yield* mapWatcher();
      yield* placesWatcher();
    },
  );
  drawScreens(
    {
      Home: null,
      Booking: BookingSelection,
      BookingDetails,
      BookingHistory: null,
      LoadingModal: null,
      Error: ErrorModal,
      Success: SuccessModal,
      ...others,
    },
    store,
  );
  return {
    dispatch: store.dispatch,
    getBooking: () => store.getState().booking,
    /** Attaches a picture to the form in front. */
    attach: async (name: string) => {
      const form = getFrontForm(store.getState() as RootState);
      const document = { name, type: 'image/jpeg', size: 4, uri: name };
      act(() => void store.dispatch(uploadFileLoading({ form, field: 'files', document })));
      await act(settle);
    },
    sentTo: (end: string) => sent.filter((call) => addressOf(call).endsWith(end)).map(fieldsOf),
  };
};
