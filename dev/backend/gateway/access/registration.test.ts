import { ApiPaths } from '@/core/backend/apiPaths';
import { LOCAL_PASSWORD } from '../../people';
import { startBackend } from '../../testing';

let backend: Awaited<ReturnType<typeof startBackend>>;
beforeEach(async () => {
  backend = await startBackend();
});
afterEach(() => backend.close());

const encrypt = async (Data: string) => (await backend.post(ApiPaths.encryptAES, { Data })).Result;

test('a customer signs up once, signs in, and changes the user name', async () => {
  const { get, post, signIn } = backend;
  const register = async (email: string) =>
    post(ApiPaths.postRegistration, {
      CodiceCliente: '10000006',
      CodiceFiscale: 'MRCLNE69H61F839O',
      CodiceTipoCliente: '01',
      Telefono: '3331112223',
      Processo: 'REGISTRAZIONE_UTENZA_CIAM',
      ConsensoContrattualeElettronico: '0',
      FlagPrivacyDatiPersonali: '0',
      Email: await encrypt(email),
      Pwd: await encrypt('Prima2026!'),
    });

  expect(await register('anna.bianchi@example.it')).toMatchObject({ Success: false });
  expect(await register('elena@example.it')).toEqual({ Success: true });
  expect(await register('again@example.it')).toMatchObject({ Success: false });

  const token = await signIn('elena@example.it', 'Prima2026!');
  const change = { CodiceCliente: '10000006', IdProfessioneStandard: '0302', CodiceFiscale: 'forged' };
  await post(ApiPaths.postEditClientProfile, change, token);

  expect(await get(ApiPaths.getClientByClientCode, { CodiceCliente: '10000006' }, token)).toMatchObject({
    Email: 'elena@example.it',
    NumeroCellulare: '3331112223',
    ConsensoContrattualeElettronico: false,
    FlagPrivacyDatiPersonali: '0',
    Professione: 'Pensionato',
    CodiceFiscale: 'MRCLNE69H61F839O',
  });
});

test('a recovered password comes by e-mail and replaces the old one', async () => {
  const Email = 'anna.bianchi@example.it';
  const recover = async (CodiceFiscale: string) =>
    backend.post(ApiPaths.resetPassword, {
      Email: await encrypt(Email),
      CodiceFiscale,
      Processo: 'RESET_PWD_CIAM',
    });

  expect(await recover('FRRMRC79S03L781L')).toMatchObject({ Success: false });
  expect(await recover('BNCNNA84D52F205K')).toEqual({ Success: true });

  const [{ to, text }] = await backend.messages();
  expect(to).toBe(Email);
  expect(await backend.signIn(Email, LOCAL_PASSWORD)).toBeUndefined();
  expect(await backend.signIn(Email, text.split(': ')[1])).toBeDefined();
});
