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
  ['is enabled', telemedicine(true), true],
  ['is not', telemedicine(false), false],
  ['is unknown', { data: { Success: true } }, false],
  ['can not be asked about', { status: 500 }, false],
])('telemedicine %s', async (_, reply, expected) => {
  const answers = { GetAbilitazioneServiziApp: reply };
  const { dispatch, getState } = runFeature(answers, { services: servicesReducer }, actionWatcher);
  dispatch(getServicesLoading());
  await advanceTimers();
  expect(getState().services.load).toBe(false);
  expect(getMedicineService(getState() as unknown as RootState)).toBe(expected);
});
