/*
 * Runs the app against mocked endpoints to see what the profile shows when the response to a save
 * is lost. The helper save signs in, loads the record, makes later reads fail and then dispatches
 * the change. The changed values show at first, and a later read decides whether they stay.
 * reconnect supplies the record for that read, and getShown maps the state back to the backend's
 * field names for comparison.
 */
import { act } from '@testing-library/react';
import type { UnknownAction } from 'redux';
import { getUserByUserCodeLoadingAction } from '@/access/actions/customer';
import { postLoginSuccess } from '@/access/actions/login';
import { editUserProfileLoadingAction } from '@/access/actions/profile';
import { customerRecord, customerResponses } from '@/access/customer/testing';
import { UserModel } from '@/access/models/user';
import { getUserInformation } from '@/access/selectors';
import { advanceTimers, canPress, openApp, press } from '@/app/testing';
import type { MockResponse } from '@/core/backend/testing';
import { navigateTo } from '@/core/navigation/navigator';
import { Screens } from '@/core/navigation/screens';
import { FormType } from './formType';

const before = {
  ...UserModel.DefaultPrivacyFlags,
  AgentePersonale: 'Chiara Riva',
  TelefonoAgentePersonale: '3335550177',
};
/**
 * Differs from before in one consent and in the agent's name, which shows the two parts being
 * refreshed separately.
 */
const changed = { ...before, FlagPrivacyserviziOnline: '0', AgentePersonale: 'Luca Neri' };
/** After the consents were read again, but not the contact person. */
const consentsRead = { ...changed, ...UserModel.DefaultPrivacyFlags };

/** Saves a change, then loses the connection. `reconnect` sets what the backend has stored. */
const save = async (response: MockResponse) => {
  let record: MockResponse = { data: { ...customerRecord, ...before } };
  const app = await openApp({
    ...customerResponses,
    // Reads the variable at each request, so a new value of record applies to later reads.
    GetClienteByCodiceCliente: () => record,
    UpdateClienteByCodCliente: response,
  });
  const dispatch = (action: UnknownAction) => act(async () => app.dispatch(action));
  await dispatch(postLoginSuccess('id', 'Bearer', 'access', 'refresh', 'anna@example.it', '', false));
  await dispatch(getUserByUserCodeLoadingAction());
  await advanceTimers();

  // Has to follow the first load, which needs the record with the old values.
  record = { status: 500 };
  await dispatch(editUserProfileLoadingAction(changed));
  return {
    getShown: () => {
      const { privacyFlags, personalAgent, agentPhone } = getUserInformation(app.getState())!;
      return { ...privacyFlags, AgentePersonale: personalAgent, TelefonoAgentePersonale: agentPhone };
    },
    reconnect: (stored: object) => {
      record = { data: { ...customerRecord, ...stored } };
    },
  };
};

const saveOffline = () => save({ status: 500 });

test.each([
  ['was not stored', before],
  ['was stored', changed],
])('when the connection returns, a change whose response was lost shows as it %s', async (_, stored) => {
  const { getShown, reconnect } = await saveOffline();
  await advanceTimers(10_000);
  expect(getShown()).toEqual(changed);
  reconnect(stored);
  // The browser's online event is the only trigger here; nothing is pressed.
  await act(async () => window.dispatchEvent(new Event('online')));
  await advanceTimers();
  expect(getShown()).toEqual(stored);
});

// Opening the consents refreshes the flags alone, so the agent stays 'Luca Neri'; the other two
// screens bring back the whole record.
test.each([
  ['the consents', () => navigateTo(Screens.profileEditPrivacy), consentsRead],
  ['the profession', () => navigateTo(Screens.profileEdit, { formType: FormType.JOB }), before],
  ['the contact person', () => navigateTo(Screens.editReferent), before],
])('%s can be edited only after a lost save is cleared up', async (_, open, expected) => {
  const { getShown, reconnect } = await saveOffline();
  await act(async () => open());
  expect(canPress('Salva')).toBe(false);
  // Waiting must not unlock the button; only a successful read does.
  await advanceTimers(10_000);
  expect(canPress('Salva')).toBe(false);
  reconnect(before);
  await press('Riprova');
  expect(canPress('Salva')).toBe(true);
  expect(getShown()).toEqual(expected);
});

// Reads still fail here, but the save was confirmed, so its outcome is known and editing need not
// wait.
test('after a save the contact person can be edited again before the record has reloaded', async () => {
  const { getShown } = await save({ data: { Success: true } });
  await act(async () => navigateTo(Screens.editReferent));
  expect(canPress('Salva')).toBe(true);
  expect(getShown()).toEqual(changed);
});
