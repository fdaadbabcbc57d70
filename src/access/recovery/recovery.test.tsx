import { fireEvent, screen } from '@testing-library/react';
import {
  canPress,
  goBack,
  openApp,
  press,
  encryptedResponse,
  getCurrentScreen,
  type,
  valueOf,
} from '@/app/testing';
import { secureStorage } from '@/platform/secureStorage';
import { storage } from '@/platform/storage';
import { BiometricsFacade } from '../biometrics/biometricsFacade';

const CODE = 'BNCNNA84D52F205K';
const USERS = 'GetCodiceClienteByCodiceUtenteLoginCrypt';

test('the password can be recovered after both fields were valid on blur', async () => {
  const reply = { data: { Success: false } };
  const { requestsTo } = await openApp({ ResetPwdCIAM: reply });
  await press('Password dimenticata?');
  fireEvent.blur(type('Email', 'anna@example.it'));
  const code = type('Codice fiscale/P.Iva', CODE);
  expect(canPress('Invia richiesta')).toBe(false);
  fireEvent.blur(code);
  expect(canPress('Invia richiesta')).toBe(true);
  type('Codice fiscale/P.Iva', CODE.slice(1));
  expect(canPress('Invia richiesta')).toBe(false);
  type('Codice fiscale/P.Iva', CODE);

  await press('Invia richiesta');
  expect(requestsTo('ResetPwdCIAM')[0]).toMatchObject({ Email: '<anna@example.it>', CodiceFiscale: CODE });
  expect(screen.getByText(/controlla che i dati inseriti siano corretti/)).toBeTruthy();
  await press('Ho capito');
  expect(valueOf('Email')).toBe('anna@example.it');

  reply.data.Success = true;
  await press('Invia richiesta');
  expect(screen.getByText('Recupero password effettuato con successo')).toBeTruthy();
});

test('an e-mail that cannot be encrypted is never sent as plain text', async () => {
  const { requestsTo } = await openApp({ EncryptAES: { status: 500 } });
  await press('Password dimenticata?');
  fireEvent.blur(type('Email', 'anna@example.it'));
  fireEvent.blur(type('Codice fiscale/P.Iva', CODE));
  await press('Invia richiesta');
  expect(screen.getByText(/Qualcosa è andato storto/)).toBeTruthy();
  expect(requestsTo('ResetPwdCIAM')).toEqual([]);
});

test('changing the login e-mail disables the stored credentials, even if the phone fails to remove them', async () => {
  await storage.setItem('biometricAuth', 'filled');
  jest.spyOn(secureStorage, 'getSupportedBiometryType').mockResolvedValue('Fingerprint');
  jest.spyOn(secureStorage, 'getGenericPassword').mockRejectedValue(new Error('cancelled'));
  const reset = jest.spyOn(secureStorage, 'resetGenericPassword').mockRejectedValue(new Error('locked'));
  let users = ['12'];
  const { requestsTo } = await openApp({
    GetAnagraficaClienteCrypt: encryptedResponse({ CodiceCliente: '77' }),
    GetStatoRegistrazioneCrypt: encryptedResponse([{ CodiceCliente: '77', RegistrazioneCompletata: true }]),
    [USERS]: () => encryptedResponse(users),
    ChangeUsernameCIAM: { data: { Success: true } },
  });
  expect(screen.queryByLabelText('Accedi con la biometria')).toBeTruthy();
  await press("Vuoi cambiare l'email con cui accedi?");
  type('Codice fiscale/P.Iva', CODE);
  type('Numero polizza', '120/17');
  await press('Continua');
  expect(getCurrentScreen()).toBe('ResetUsernameRequest');

  type('Email', 'nuova@example.it');
  await press('Conferma');
  expect(screen.getByText("L'utenza risulta già registrata")).toBeTruthy();
  await press('Ho capito');

  users = [];
  await press('Conferma');
  expect(requestsTo('ChangeUsernameCIAM')).toEqual([
    expect.objectContaining({ CodiceFiscale: `<${CODE}>`, NuovaEmail: '<nuova@example.it>' }),
  ]);
  expect(reset).toHaveBeenCalled();
  expect(await BiometricsFacade.build().hasStoredBiometrics()).toBe(false);
  expect(screen.getByText(/nuova@example.it/)).toBeTruthy();
  await press('Ho capito');
  expect(getCurrentScreen()).toBe('ResetUsernameCheck');
  await goBack();
  expect(screen.queryByLabelText('Accedi con la biometria')).toBeNull();
});
