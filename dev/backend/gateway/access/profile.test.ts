import { ApiPaths } from '@/core/backend/apiPaths';
import { startBackend } from '../../testing';

const CodiceCliente = '10000051';
const ownEmail = { CodiceUtenteLogin: 'gaia.lombardi@example.it', Email: 'gaia.lombardi@example.it' };

test.each<[string, string, object, string | undefined]>([
  [
    'a condition without professions',
    ApiPaths.postEditClientProfile,
    { CodCondizioneProfessionale: '04', IdProfessioneStandard: '0' },
    undefined,
  ],
  [
    "another condition's profession",
    ApiPaths.postEditClientProfile,
    { CodCondizioneProfessionale: '04', IdProfessioneStandard: '0102' },
    'non è in elenco',
  ],
  ['no consent at all', ApiPaths.postEditClientProfile, { FlagPrivacyDatiPersonali: '0' }, 'è obbligatorio'],
  [
    'a new password without the old one',
    ApiPaths.changePassword,
    { IamId: 'iam-10000051', OldPwd: '', NewPwd: 'Nuova2026!' },
    'non è corretta',
  ],
  ['the end of the account', ApiPaths.deleteAccount, ownEmail, undefined],
  [
    "the end of another's account",
    ApiPaths.deleteAccount,
    { ...ownEmail, CodiceUtenteLogin: 'anna.bianchi@example.it' },
    'non è quello',
  ],
])('%s is answered', async (_, path, params, reason) => {
  const backend = await startBackend();
  const token = await backend.signIn(ownEmail.Email);
  const answer = await backend.post(path, { CodiceCliente, ...params }, token);
  backend.close();
  expect(answer).toEqual(
    reason ? { Success: false, DescrizioneErrore: expect.stringContaining(reason) } : { Success: true },
  );
});
