import type { UnknownAction } from 'redux';
import { getUserCodeByEmailLoadingAction } from '@/access/actions/customer';
import { changePasswordLoadingAction, postUpdateCCEPreferenceLoadingAction } from '@/access/actions/profile';
import { customerRecord, customerResponses } from '@/access/customer/testing';
import { getPayload, getUrl, mockEndpoints, type MockResponse, respondAfter } from '@/core/backend/testing';
import { mockNavigator } from '@/core/navigation/testing';
import { advanceTimers, runWorkers } from '@/core/workers/testing';
import { getNotificationsLoading } from '@/home/notifications/actions';
import { postAgencyRequestLoading, postUserRequestLoadingAction, sendRequest } from '@/requests/actions';
import { getWeatherLocationsLoading, NEW_PLACE, setWeatherLocationLoading } from '@/services/weather/actions';
import { rootReducer } from './store/rootReducer';
import { rootWatcher } from './store/rootWatcher';

jest.useFakeTimers();

const CODE = 'GetCodiceClienteByCodiceUtenteLogin';
const RECORD = 'GetClienteByCodiceCliente';
const KEYS = 'GetClienteAnagraficaConChiaviAnagrafica';

const responses: Record<string, MockResponse> = {
  ...customerResponses,
  [RECORD]: { data: { ...customerRecord, IamID: 'iam' } },
};

/** Signs in. The response to one of the requests is late, or has failed. */
const signIn = async (path: string, isFailed: boolean) => {
  mockNavigator({ top: 'Home' });
  let isFirst = true;
  const sent = mockEndpoints({
    ...responses,
    [path]: () => {
      if (!isFailed) return respondAfter(5000, responses[path]);
      return isFirst ? { status: 500 } : responses[path];
    },
  });
  const { dispatch } = runWorkers(rootReducer, rootWatcher);
  dispatch(getUserCodeByEmailLoadingAction('anna@example.it'));
  await jest.advanceTimersByTimeAsync(4000);
  isFirst = false;
  return { dispatch, sent };
};

test.each<[string, string, UnknownAction, string, object]>([
  ['the notifications', CODE, getNotificationsLoading(), 'GetNotifiche', { CodiceCliente: '77' }],
  ['the weather alerts', CODE, getWeatherLocationsLoading(), 'GetZone', { CodiceCliente: '77' }],
  [
    'a new weather alert',
    CODE,
    setWeatherLocationLoading(NEW_PLACE, 'Milano'),
    'SetZona',
    { CodiceCliente: '77' },
  ],
  [
    'a new password',
    RECORD,
    changePasswordLoadingAction({ OldPwd: 'old', NewPwd: 'new' }),
    'ChangePwdCIAM',
    { IamId: 'iam' },
  ],
  [
    'a change of contacts',
    RECORD,
    sendRequest({ requestType: 'edit_contact_data' }),
    'InvioModuloRichiesta',
    { CodiceAgenzia: '120' },
  ],
  ['an appointment', RECORD, postAgencyRequestLoading({}), 'PrendiAppuntamento', { Nome: 'Anna' }],
  ['a call-back', KEYS, postUserRequestLoadingAction({}), 'creaTelefonata', { ccuChiamante: 'ccu' }],
  [
    'a consent to electronic documents',
    KEYS,
    postUpdateCCEPreferenceLoadingAction(true),
    'SalvaConsensoContrattualeElettronico',
    { Kmnv: 'key' },
  ],
])(
  "the request for %s contains the customer's data, even if they load late or only after a retry",
  async (_, late, action, path, expected) => {
    for (const isFailed of [false, true]) {
      const { dispatch, sent } = await signIn(late, isFailed);
      dispatch(action);
      await advanceTimers();
      const request = sent.find((call) => getUrl(call).endsWith(path));
      expect(getPayload(request!)).toMatchObject(expected);
    }
  },
);
