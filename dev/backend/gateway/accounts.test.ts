import { ApiPaths } from '@/core/backend/apiPaths';
import { createBackend } from '../createBackend';
import { TOKEN_PATH } from '../identity/identity';
import { GATEWAY_KEY } from '../localSettings';
import { LOCAL_PASSWORD } from '../people';
import { listen } from '../testing';

const defaults = {
  Compagnia: '1',
  Device: 'MOBILE',
  CodiceApplicazione: 'A',
  Versione: '2',
  SistemaOperativo: 'IOS',
};

let server: Awaited<ReturnType<typeof listen>>;
beforeEach(async () => {
  server = await listen(createBackend());
});
afterEach(() => server.close());

const post = async (path: string, params: object, token?: string) => {
  const response = await fetch(`${server.url}/${path}`, {
    method: 'POST',
    headers: {
      'content-type': 'application/json',
      ...(token ? { authorization: `Bearer ${token}` } : { 'x-Gateway-APIKey': GATEWAY_KEY }),
    },
    body: JSON.stringify({ ...defaults, ...params }),
  });
  return response.json();
};

const encrypt = async (Data: string) => (await post(`backend/${ApiPaths.encryptAES}`, { Data })).Result;

const signIn = async (username: string, password: string): Promise<string | undefined> =>
  (await post(`identity${TOKEN_PATH}`, { grant_type: 'password', username, password })).id_token;

test('who signs up can sign in, once, and changes what he is known by', async () => {
  const register = async (email: string) =>
    post(`backend/${ApiPaths.postRegistration}`, {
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
  await post(`backend/${ApiPaths.postEditClientProfile}`, change, token);

  const query = new URLSearchParams({ ...defaults, CodiceCliente: '10000006' });
  const response = await fetch(`${server.url}/backend/${ApiPaths.getClientByClientCode}?${query}`, {
    headers: { authorization: `Bearer ${token}` },
  });
  expect(await response.json()).toMatchObject({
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
    post(`backend/${ApiPaths.resetPassword}`, {
      Email: await encrypt(Email),
      CodiceFiscale,
      Processo: 'RESET_PWD_CIAM',
    });

  expect(await recover('FRRMRC79S03L781L')).toMatchObject({ Success: false });
  expect(await recover('BNCNNA84D52F205K')).toEqual({ Success: true });

  const [{ to, text }] = await (await fetch(`${server.url}/dev/messages`)).json();
  expect(to).toBe(Email);
  expect(await signIn(Email, LOCAL_PASSWORD)).toBeUndefined();
  expect(await signIn(Email, text.split(': ')[1])).toBeDefined();
});
