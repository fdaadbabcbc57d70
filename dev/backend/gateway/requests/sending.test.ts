import { ApiPaths } from '@/core/backend/apiPaths';
import { startBackend } from '../../testing';

let backend: Awaited<ReturnType<typeof startBackend>>;
const CodiceCliente = '10000001';
const anna = { CodiceCliente, CodiceAgenzia: '120' };
let token: string | undefined;

beforeEach(async () => {
  backend = await startBackend();
  token = await backend.signIn('anna.bianchi@example.it');
});
afterEach(() => backend.close());

const post = (path: string, params: object = {}) => backend.post(path, { ...anna, ...params }, token);
const photo = { FileName: 'foto.jpg', MimeType: 'image/jpeg', FileBody: 'Zm90bw==' };
const refused = { DescrizioneErrore: 'Sessione non trovata.' };

test('a request contains the files of its session, and is pending at the agency', async () => {
  const { SessionId } = await post(ApiPaths.startSession);
  expect(await post(ApiPaths.uploadFile, { SessionId, ...photo })).toMatchObject({
    Id: expect.stringMatching(/../),
    FileName: 'foto.jpg',
    Size: 4,
  });
  await post(ApiPaths.uploadFile, { SessionId, ...photo });
  await post(ApiPaths.uploadFile, { SessionId, ...photo, FileName: 'altra.jpg' });
  await post(ApiPaths.removeFile, { SessionId, FileName: 'altra.jpg' });
  await post(ApiPaths.removeFile, { SessionId, FileName: 'altra.jpg' });

  const request = { SessionId, TipoRichiesta: 'RICHIESTA_RISCATTO', Messaggio: 'Vorrei riscattare' };
  expect(await post(ApiPaths.postRequest, request)).toEqual({ Success: true });
  expect(await backend.messages()).toEqual([
    { to: 'agenzia120@example.it', text: 'RICHIESTA_RISCATTO: Vorrei riscattare\nfoto.jpg' },
  ]);
  expect(await backend.get(ApiPaths.homeInsurance, { CodiceCliente }, token)).toMatchObject({
    LeadList: [{ CodiceAgenzia: '120', Azione: '53' }],
  });
});

test('files can be uploaded only to an open session of the same customer', async () => {
  const { SessionId } = await post(ApiPaths.startSession);
  const marco = await backend.signIn('marco.ferri@example.it');
  const foreign = { CodiceCliente: '10000002', SessionId, ...photo };
  expect(await backend.post(ApiPaths.uploadFile, foreign, marco)).toEqual(refused);

  await post(ApiPaths.closeSession, { SessionId });
  expect(await post(ApiPaths.uploadFile, { SessionId, ...photo })).toEqual(refused);
});

test.each<[string, string, string, string, boolean]>([
  ['at the agency is accepted in a free slot', ApiPaths.postAgencyRequest, '2026-01-12', '09:30', true],
  [
    'at the agency is rejected outside the free slots',
    ApiPaths.postAgencyRequest,
    '2026-01-13',
    '15:00',
    false,
  ],
  ['at the agency is rejected without an hour', ApiPaths.postAgencyRequest, '2026-01-12', '', false],
  ['by phone is accepted without an hour', ApiPaths.postAgencyRequestByPhone, '2026-01-16', '', true],
])('an appointment %s', async (about, path, DataAppuntamento, OraAppuntamento, OperationResult) => {
  const appointment = { ...anna, ArgomentoInteresse: 'Casa', DataAppuntamento, OraAppuntamento };
  expect(await backend.post(path, appointment)).toEqual({ OperationResult });
  expect(await backend.messages()).toHaveLength(OperationResult ? 1 : 0);
});
