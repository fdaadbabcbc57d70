import { runFeature } from '@/access/testing';
import type { MockResponse } from '@/core/backend/testing';
import type { RootState } from '@/core/state';
import { advanceTimers } from '@/core/workers/testing';
import { getServicesLoading } from './actions';
import { servicesReducer } from './reducer';
import { getMedicineService } from './selectors';
import { actionWatcher } from './watcher';

jest.useFakeTimers();

const telemedicine = (Abilitato: boolean) => ({
  data: {
    InfoServiziApp: [
      { Codice: '38', Abilitato },
      { Codice: '?', Abilitato: true },
    ],
  },
});

test.each<[string, MockResponse, boolean]>([
  ['is shown if it is enabled', telemedicine(true), true],
  ['is hidden if it is disabled', telemedicine(false), false],
  ['is hidden if the response does not mention it', { data: { Success: true } }, false],
  ['is hidden if the request fails', { status: 500 }, false],
])('the telemedicine %s', async (_, reply, expected) => {
  const responses = { GetAbilitazioneServiziApp: reply };
  const { dispatch, getState } = runFeature(responses, { services: servicesReducer }, actionWatcher);
  dispatch(getServicesLoading());
  await advanceTimers();
  expect(getState().services.load).toBe(false);
  expect(getMedicineService(getState() as unknown as RootState)).toBe(expected);
});
