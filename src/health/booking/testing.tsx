import { act } from '@testing-library/react';
import type { ComponentType } from 'react';
import type { MockResponses } from '@/core/backend/testing';
import { navigateTo } from '@/core/navigation/navigator';
import { navigatePagerView } from '@/core/navigation/pagerHolder';
import { Screens } from '@/core/navigation/screens';
import type { RootState } from '@/core/state';
import { advanceTimers } from '@/core/workers/testing';
import { cacheReducer } from '@/policies/model/cache/reducer';
import type { DetailRecord } from '@/policies/model/detail/detailRecord';
import { minimalDetailRecord } from '@/policies/model/detail/testing';
import { insurancesReducer } from '@/policies/model/reducer';
import { actionWatcher as policiesWatcher } from '@/policies/model/watcher';
import { uploadFileLoading } from '@/requests/actions';
import { getActiveFormId } from '@/requests/selectors';
import { renderForms, press } from '@/requests/testing';
import { servicesReducer } from '@/services/catalogue/reducer';
import { requestReducer as geolocatorReducer } from '@/services/map/reducer';
import { actionWatcher as mapWatcher } from '@/services/map/watcher';
import { actionWatcher as placesWatcher } from '@/services/places/watcher';
import { BookingDetails } from './host/BookingDetails';
import { bookingFlows, BookingFlowType, type BookingPages } from './models/bookingFlow';
import { bookingReducer } from './reducer';
import { BookingSelection } from './selection/BookingSelection';
import { actionWatcher } from './watcher';

export { press };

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

/** Starts a booking on the policy "all" and opens one of its pages. */
export const openPage = async (type: BookingFlowType, page: BookingPages) => {
  act(() => navigateTo(Screens.booking, { insuranceId: 'all' }));
  await act(advanceTimers);
  await press(type === BookingFlowType.recovery ? 'Ricovero' : 'Visite e esami');
  act(() => navigatePagerView(bookingFlows[type].findIndex(({ name }) => name === page)));
  await act(advanceTimers);
};

/**
 * Renders the health screens and `others` with a mocked backend. The key of each policy names the services it
 * includes.
 */
export const renderHealthScreens = (
  responses: MockResponses = {},
  others: Record<string, ComponentType<any> | null> = {},
) => {
  const { dispatch, getState, requestsTo } = renderForms({
    customer: { Nome: 'Anna', Cognome: 'Rossi', CodiceFiscale: 'A', Email: 'anna@example.it' },
    screens: { Booking: BookingSelection, BookingDetails, BookingHistory: null, ...others },
    responses: {
      GetDettaglioEstesoPolizza: ({ ChiavePolizza: key }) => ({
        data: { ...minimalDetailRecord, NumeroPolizza: key, ...policies[String(key)] },
      }),
      ListaPrestazioni: { data: { Lista_prestazioni: [{ Nome_prestazione: 'ESAMI DEL SANGUE' }] } },
      UploadFile: { data: { Id: '77' } },
      ...responses,
    },
    slices: {
      services: servicesReducer,
      geolocator: geolocatorReducer,
      insurances: insurancesReducer,
      cache: cacheReducer,
      booking: bookingReducer,
    },
    watchers: [actionWatcher, policiesWatcher, mapWatcher, placesWatcher],
  });
  return {
    dispatch,
    getBooking: () => getState().booking,
    /** Attaches a picture to the focused form. The test must mock `src/platform/files/files`. */
    attach: async (name: string) => {
      const form = getActiveFormId(getState() as unknown as RootState);
      const document = { name, type: 'image/jpeg', size: 4, uri: name };
      act(() => void dispatch(uploadFileLoading({ form, field: 'files', document })));
      await act(advanceTimers);
    },
    requestsTo,
  };
};
