import { type MockResponse, respondAfter } from '@/core/backend/testing';
import { mockNavigator } from '@/core/navigation/testing';
import type { RootState } from '@/core/state';
import { advanceTimers } from '@/core/workers/testing';
import { getUserByUserCodeLoadingAction } from '../actions/customer';
import { getWorkConditionsSuccessAction } from '../actions/professions';
import {
  changePasswordLoadingAction,
  editUserProfileLoadingAction,
  postUpdateCCEPreferenceLoadingAction,
  postUpdateCCEPreferenceSuccess,
} from '../actions/profile';
import { ProfessionsModel } from '../models/professions';
import { UserModel } from '../models/user';
import { getPrivacyFlags } from '../selectors';
import { runAccess } from '../testing';

beforeEach(() => jest.useFakeTimers());

const record = { CodiceCliente: '7', Nome: 'Anna' };
const done = { data: { Success: true } };
const refused = { data: { Success: false } };

const choose = async (stored: boolean | undefined, consent: boolean, email: MockResponse = done) => {
  const { screens, shown } = mockNavigator({ top: 'ProfileEditCCE' });
  const company = { DescTipoCliente: 'Società', RagioneSociale: 'Vitali S.r.l.' };
  const user = new UserModel({ ...company, ConsensoContrattualeElettronico: stored }).with({ knmnv: [] });
  const app = runAccess(
    { SalvaConsensoContrattualeElettronico: done, SendEmailByTemplate: email },
    { user, token: 'Bearer id' },
  );
  app.dispatch(postUpdateCCEPreferenceLoadingAction(consent));
  await advanceTimers();
  const [save, confirmation] = app.sent.map(({ data }) => JSON.parse(data));
  return {
    sent: save.ConsensoContrattualeElettronico,
    template: confirmation.CodiceTemplate,
    addressee: confirmation.ParametriMail.Nome,
    stored: app.auth().user?.cce,
    screens: screens.map(({ name }) => name),
    shown: shown(),
  };
};

test.each([
  [undefined, false, 'CONS002'],
  [undefined, true, 'CONS001'],
  [true, false, 'CONS002'],
  [false, true, 'CONS001'],
])(
  'a consent that was %s and is now %s is saved, confirmed and kept as chosen',
  async (before, now, template) => {
    expect(await choose(before, now)).toEqual({
      sent: now,
      template,
      addressee: 'Vitali S.r.l.',
      stored: now,
      screens: ['LoadingModal', 'Success'],
      shown: 'Success',
    });
  },
);

test('a consent stays unchanged if its confirmation e-mail fails', async () => {
  expect(await choose(true, false, refused)).toMatchObject({ stored: true, shown: 'Error' });
});

test('a consent whose response is lost shows as the record has it', async () => {
  mockNavigator();
  const user = new UserModel({ ConsensoContrattualeElettronico: true });
  const { dispatch, auth } = runAccess(
    {
      SalvaConsensoContrattualeElettronico: { status: 500 },
      GetClienteByCodiceCliente: { data: { ...record, ConsensoContrattualeElettronico: false } },
    },
    { user, token: 'Bearer id', clientCode: '7' },
  );
  dispatch(postUpdateCCEPreferenceLoadingAction(false));
  await advanceTimers();
  expect(auth().user?.cce).toBe(false);
});

test('a change counts as pending until its own response, whatever else arrives', async () => {
  const { dispatch, auth } = runAccess(
    { UpdateClienteByCodCliente: { status: 500 } },
    { token: 'Bearer id' },
  );
  dispatch(editUserProfileLoadingAction({ AgentePersonale: 'Chiara Riva' }));
  dispatch(getWorkConditionsSuccessAction(new ProfessionsModel([])));
  expect(auth().load).toBe(true);
  await advanceTimers();
  expect(auth().load).toBe(false);
});

test('changes are saved one after the other, and the record reloads after each', async () => {
  const { dispatch, sent, auth } = runAccess(
    { UpdateClienteByCodCliente: { data: {} }, GetClienteByCodiceCliente: { data: record } },
    { token: 'Bearer id', clientCode: '7', user: new UserModel({}) },
  );
  dispatch(editUserProfileLoadingAction({ AgentePersonale: 'Chiara Riva' }));
  dispatch(editUserProfileLoadingAction({ IdProfessioneStandard: '0102' }));
  dispatch(editUserProfileLoadingAction({ FlagPrivacyDatiPersonali: '1' }));
  await advanceTimers();
  const names = sent.map(({ url }) => url?.match(/(UpdateCliente|GetClienteBy)/)?.[0]).filter(Boolean);
  expect(names).toEqual(Array(3).fill(['UpdateCliente', 'GetClienteBy']).flat());
  expect(auth()).toMatchObject({ load: false, user: { name: 'Anna' } });
});

test.each([
  ['rejected', { Success: false }, 1],
  ['gets a web page as response', '<h1>Manutenzione</h1>', 1],
  ['is accepted with an empty response', {}, 0],
  ['is accepted with null', null, 0],
])('the record reloads after a change that %s', async (_, data, errors) => {
  const { dispatch, types, auth } = runAccess(
    { UpdateClienteByCodCliente: { data }, GetClienteByCodiceCliente: { data: record } },
    { token: 'Bearer id', clientCode: '7', user: new UserModel({}) },
  );
  dispatch(editUserProfileLoadingAction({ IdProfessioneStandard: '0102' }));
  await advanceTimers();
  expect(auth()).toMatchObject({ load: false, user: { name: 'Anna' } });
  expect(types().filter((type) => type === 'EDIT_USER_PROFILE_ERROR')).toHaveLength(errors);
});

const consent = { FlagPrivacyDatiPersonali: '1', FlagPrivacyserviziOnline: '1' };
const refusal = { ...consent, FlagPrivacyserviziOnline: '0' };

test.each<[string, MockResponse, MockResponse, object]>([
  ['saved, but the record fails to load', done, { status: 500 }, refusal],
  ['rejected', refused, { data: { ...record, ...consent } }, consent],
  ['saved, but the response is lost', { status: 500 }, { data: { ...record, ...refusal } }, refusal],
  ['not saved, according to the record', { status: 500 }, { data: { ...record, ...consent } }, consent],
  ['unknown, because the record fails to load, too', { status: 500 }, { status: 500 }, refusal],
])(
  'screens show a change at once, and its result after the response: %s',
  async (_, save, reading, expected) => {
    const app = runAccess(
      { UpdateClienteByCodCliente: save, GetClienteByCodiceCliente: reading },
      { token: 'Bearer id', clientCode: '7', user: new UserModel({ ...record, ...consent }) },
    );
    const shown = () => getPrivacyFlags(app.getState() as RootState);
    app.dispatch(editUserProfileLoadingAction(refusal));
    expect(shown()).toMatchObject(refusal);
    await advanceTimers();
    expect(shown()).toMatchObject(expected);
    expect(app.auth()).toMatchObject({ load: false, error: false });
  },
);

test('a consent that was rejected while the record was loading is not kept', async () => {
  const stored = { FlagPrivacyserviziOnline: '0' };
  const replies = [respondAfter(1000, { data: { ...record, ...stored } })];
  const app = runAccess(
    {
      GetClienteByCodiceCliente: () => replies.shift() ?? { status: 500 },
      UpdateClienteByCodCliente: () => respondAfter(2000, refused),
    },
    { token: 'Bearer id', clientCode: '7', user: new UserModel({ ...record, ...stored }) },
  );
  app.dispatch(getUserByUserCodeLoadingAction());
  app.dispatch(editUserProfileLoadingAction({ FlagPrivacyserviziOnline: '1' }));
  await advanceTimers();
  expect(getPrivacyFlags(app.getState() as RootState)).toMatchObject(stored);
});

test('a consent saved while the record was loading is kept', async () => {
  const { dispatch, auth } = runAccess(
    {
      GetClienteByCodiceCliente: () =>
        new Promise((resolve) => {
          const data = { ...record, ConsensoContrattualeElettronico: true };
          setTimeout(() => resolve({ data }), 1000);
        }),
    },
    { token: 'Bearer id', clientCode: '7', user: new UserModel({ ConsensoContrattualeElettronico: true }) },
  );
  dispatch(getUserByUserCodeLoadingAction());
  dispatch(postUpdateCCEPreferenceSuccess(false));
  await advanceTimers();
  expect(auth().user).toMatchObject({ name: 'Anna', cce: false });
});

test.each<[string, MockResponse, string, string]>([
  ['changed', done, 'Success', 'Password modificata con successo'],
  ['rejected', { data: { Success: false, DescrizioneErrore: 'Troppo corta' } }, 'Error', 'Troppo corta'],
  ['without a response', { status: 500 }, 'Error', 'Si è verificato un errore, riprova'],
])('a password that is %s closes the loading modal and shows the result', async (_, reply, name, title) => {
  const { screens } = mockNavigator();
  const { dispatch } = runAccess({ ChangePwdCIAM: reply }, { token: 'Bearer id', user: new UserModel({}) });
  dispatch(changePasswordLoadingAction({ OldPwd: 'old', NewPwd: 'new' }));
  await advanceTimers();
  expect(screens).toMatchObject([{ name: 'LoadingModal' }, { name, params: { title } }]);
});
