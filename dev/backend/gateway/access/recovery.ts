import { createCode } from '../../identity/factors';
import { isHolderOf, isRegistered, signsInAs } from '../../people';
import { decryptParam } from '../encryption';
import { failure, type Endpoints } from '../endpoint';

export const recoveryEndpoints: Endpoints = {
  'ws/AreaRiservataApp/1.0/ResetPwdCIAM': {
    method: 'post',
    needs: 'key',
    required: ['Email', 'Processo'],
    handler: ({ params, customers }, { messages }) => {
      const owner = customers
        .filter(isHolderOf(params.CodiceFiscale ?? params.PartitaIva))
        .find(signsInAs(decryptParam(params.Email)));
      if (!owner) return failure('Utenza non trovata.');
      owner.password = `Nuova${createCode()}!`;
      messages.push({ to: owner.email, text: `La tua nuova password: ${owner.password}` });
      return { Success: true };
    },
  },

  'ws/AreaRiservataApp/1.0/ChangeUsernameCIAM': {
    method: 'post',
    needs: 'key',
    required: ['CodiceFiscale', 'NuovaEmail'],
    handler: ({ params, customers }, { people, messages }) => {
      const email = decryptParam(params.NuovaEmail).toLowerCase();
      const owner = customers.filter(isRegistered).find(isHolderOf(decryptParam(params.CodiceFiscale)));
      if (!owner || people.some(signsInAs(email))) return failure('Email non disponibile.');
      owner.email = email;
      owner.client.CodiceUtenteLogin = email;
      messages.push({ to: email, text: 'Da ora accedi con questo indirizzo.' });
      return { Success: true };
    },
  },
};
