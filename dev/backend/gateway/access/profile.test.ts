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
    'a profession that belongs to another condition',
    ApiPaths.postEditClientProfile,
    { CodCondizioneProfessionale: '04', IdProfessioneStandard: '0102' },
    'non è in elenco',
  ],
  [
    'a change without any consent',
    ApiPaths.postEditClientProfile,
    { FlagPrivacyDatiPersonali: '0' },
    'è obbligatorio',
  ],
  [
    'a new password without the old one',
    ApiPaths.changePassword,
    { IamId: 'iam-10000051', OldPwd: '', NewPwd: 'Nuova2026!' },
    'non è corretta',
  ],
  ['the deletion of an account', ApiPaths.deleteAccount, ownEmail, undefined],
  [
    "the deletion of another customer's account",
    ApiPaths.deleteAccount,
    { ...ownEmail, CodiceUtenteLogin: 'anna.bianchi@example.it' },
    'non è quello',
  ],
])('the backend checks %s', async (_, path, params, reason) => {
  const backend = await startBackend();
  const token = await backend.signIn(ownEmail.Email);
  const response = await backend.post(path, { CodiceCliente, ...params }, token);
  backend.close();
  expect(response).toEqual(
    reason ? { Success: false, DescrizioneErrore: expect.stringContaining(reason) } : { Success: true },
  );
});
