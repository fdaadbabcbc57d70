import { ApiPaths } from '@/core/backend/apiPaths';
import { startBackend } from '../../testing';

let backend: Awaited<ReturnType<typeof startBackend>>;
let token: string | undefined;
const CodiceCliente = '10000001';

beforeEach(async () => {
  backend = await startBackend();
  token = await backend.signIn('anna.bianchi@example.it');
});
afterEach(() => backend.close());

const post = (path: string, params: object = {}) => backend.post(path, { CodiceCliente, ...params }, token);

test('a claim is saved once and gets a reference, and a rejected one gets a reason', async () => {
  const { SessionId } = await post(ApiPaths.startSession);
  const report = (date: string, targaNSAssicurato = 'GA123BC') =>
    post(ApiPaths.postOpenAccidentKasko, {
      SessionId,
      DataEvento: `${date}T00:00:00Z`,
      Copertura: 'KASKO',
      SezioneDatiPolizza: { riferimentoPolizzaNSAssicurato: '120/100000011', targaNSAssicurato },
      SezioneContatto: {},
      SezioneEvento: {},
    });
  const today = new Date().toISOString().slice(0, 10);
  const refusal = (DescrizioneAnomalia: unknown) => ({
    Esito: { CodiceEsito: 'KO', TabellaSegnalazioni: [{ DescrizioneAnomalia }] },
  });

  expect(await report('2001-01-01')).toEqual(refusal(expect.stringContaining('vigore')));
  expect(await report(today, 'ZZ999ZZ')).toEqual(refusal(expect.stringContaining('targa')));
  expect(await report(today)).toEqual({ Esito: { CodiceEsito: 'OK' }, RiferimentoBozza: 'B202600001' });
  expect(await report(today)).toEqual(refusal(expect.stringContaining('già')));
});
