import { ApiPaths } from '@/core/backend/apiPaths';
import { startBackend } from '../../testing';

const CodiceCliente = '10000022';
let backend: Awaited<ReturnType<typeof startBackend>>;
let token: string | undefined;

beforeEach(async () => {
  backend = await startBackend();
  token = await backend.signIn('lucia.ferraro@example.it');
});
afterEach(() => backend.close());

const get = (path: string, params: object) => backend.get(path, { CodiceCliente, ...params }, token);
const post = (path: string, params: object) => backend.post(path, { CodiceCliente, ...params }, token);

const NumeroPolizza = '120/100000222';
const ticket = {
  NumeroPolizza,
  CodiceAgenzia: '120',
  CodiceContrattoPIP: '04',
  CodiceTipologiaTicket: '01',
  CodiceFamigliaDocumento: '04R-2',
  CodiceTipologiaDocumento: '04R-21',
  TitoloTicket: 'Cambio di linea',
};

test('a new ticket is listed on its policy, with its files and later the reply', async () => {
  const { IdTicket } = await post(ApiPaths.postCreateIorpTicket, ticket);
  const { SessionId: SessionID } = await post(ApiPaths.startSession, {});
  const photo = { FileName: 'modulo.jpg', MimeType: 'image/jpeg', FileBody: 'Zm90bw==' };
  await post(ApiPaths.uploadFile, { SessionId: SessionID, ...photo });
  await post(ApiPaths.postUploadDocumentsAndNote, { IdTicket, SessionID, Stato: 'InBozza' });
  await post(ApiPaths.postUploadDocumentsAndNote, { IdTicket, Stato: 'InBozza', Nota: 'Ecco' });

  const { Tickets } = await get(ApiPaths.getIorpTickets, { NumeroPolizza });
  expect(Tickets.IORPTicket.at(-1)).toMatchObject({ IdTicket, TipologiaTicket: 'Linee di investimento' });
  expect(await get(ApiPaths.getIorpTicketDetail, { IdTicket })).toMatchObject({
    Note: [{ Testo: 'Ecco', TipoNota: 'Cliente' }],
    Allegati: [{ NomeFile: 'modulo.jpg' }],
  });
  expect(
    (await get(ApiPaths.getIorpTickets, { NumeroPolizza: '120/100000221' })).Tickets.IORPTicket,
  ).toHaveLength(4);
});

test("a fund rejects another fund's forms, and replies to closed tickets", async () => {
  const foreign = { ...ticket, CodiceContrattoPIP: '06' };
  expect(await post(ApiPaths.postCreateIorpTicket, foreign)).toMatchObject({ Success: false });
  const { Tickets } = await get(ApiPaths.getIorpTickets, { NumeroPolizza });
  const { IdTicket, Stato } = Tickets.IORPTicket.at(-1);
  expect(Stato).toBe('Chiuso');
  expect(await post(ApiPaths.postUploadDocumentsAndNote, { IdTicket, Stato })).toMatchObject({
    Success: false,
  });
});
