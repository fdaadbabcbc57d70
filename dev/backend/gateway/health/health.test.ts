import { ApiPaths } from '@/core/backend/apiPaths';
import { EVENTS_TOKEN } from '../../localSettings';
import { startBackend } from '../../testing';

let backend: Awaited<ReturnType<typeof startBackend>>;
let token: string | undefined;
const CodiceCliente = '10000031';

beforeEach(async () => {
  backend = await startBackend();
  token = await backend.signIn('vera.conte@example.it');
});
afterEach(() => backend.close());

const post = (path: string, params: object = {}) => backend.post(path, { CodiceCliente, ...params }, token);

test('a booking is listed on its policy, and a rejected one gets a reason', async () => {
  const Polizza = '120/100000311';
  const common = { FlgContraente: 'N', CodiceFiscale: '-', DataA: '-' };
  const list = async () => (await post(ApiPaths.getBookingHistory, { ...common, Polizza })).Lista_richiesta;
  const before = await list();
  const { SessionId } = await post(ApiPaths.startSession);
  const book = (policy: string) =>
    post(ApiPaths.postBookingForm, {
      ...common,
      SessionId,
      Polizza: policy,
      Prestazione: 'Tac',
      Cellulare: '3331234567',
      ListaDisponibilita: [{ Disponibilita: '01/02/2027 Mattino (08:00 - 10:00)' }],
    });
  const refused = (reason: string) => ({
    Result: { Esito: 'Ko', DescrizioneErrore: expect.stringContaining(reason) },
  });

  expect(await book(Polizza)).toEqual({ Result: { Esito: 'Ok' } });
  expect(await book(Polizza)).toEqual(refused('già'));
  expect(await book('120/100000314')).toEqual(refused('non prevede'));
  expect(await list()).toEqual([
    expect.objectContaining({ Prestazione: 'Tac', Stato_lavorazione: 'IN LAVORAZIONE' }),
    ...before,
  ]);

  const { Lista_digitali } = await post(ApiPaths.getBookingHistoryDetail, {
    IdRichiesta: before[3].Id_richiesta,
  });
  const contents = Lista_digitali.map(({ Contenuto_documento }: { Contenuto_documento: string }) =>
    Buffer.from(Contenuto_documento, 'base64').toString('latin1'),
  );
  expect(contents).toEqual([expect.stringMatching(/^.PNG/), expect.stringMatching(/^%PDF/)]);
});

test('there are no points until a phone has reported steps', async () => {
  const { Result: clientCode } = await backend.post(ApiPaths.encryptAES, { Data: CodiceCliente });
  const readPoints = () => backend.get(ApiPaths.getWellness, { codiceCliente: clientCode });
  expect(await readPoints()).toEqual({ DescrizioneErrore: 'Nessun dato di movimento.' });

  await fetch(`${backend.url}/events/wellness/messages`, {
    method: 'POST',
    headers: { 'content-type': 'application/json', authorization: EVENTS_TOKEN },
    body: JSON.stringify({ clientCode, healthData: { steps: { value: 7000 } } }),
  });
  expect(await readPoints()).toEqual({ responseCosmos: { steps: 500 } });
});
