import { Flags } from '@/requests/privacy/flags';
import { createCode } from '../identity/factors';
import { isHolderOf, isRegistered, signsInAs } from '../people';
import { decryptParam } from './encrypted';
import { failure, type Endpoints } from './endpoint';

/** Signing up, and changing what one signs in with. */
export const accounts: Endpoints = {
  'ws/AreaRiservataApp/1.0/RetrieveUtenzaWeb': {
    method: 'post',
    needs: 'key',
    required: ['Email'],
    answer: ({ params, customers }) => {
      const owner = customers
        .filter(isHolderOf(params.CodiceFiscale ?? params.PartitaIVA))
        .find(({ email }) => email === params.Email.toLowerCase());
      return owner
        ? { Success: true, UtenzaWeb: owner.client.CodiceCliente }
        : failure('Cliente non trovato.');
    },
  },

  'ws/AreaRiservataApp/1.0/RegistrazioneUtenzaCIAM': {
    method: 'post',
    needs: 'key',
    required: ['CodiceCliente', 'Email', 'Pwd', 'Telefono', 'CodiceTipoCliente', 'Processo'],
    answer: ({ params, customers }, { people, messages }) => {
      const email = decryptParam(params.Email).toLowerCase();
      const owner = customers
        .filter(isHolderOf(params.CodiceFiscale ?? params.PartitaIva))
        .find(({ client }) => client.CodiceCliente === params.CodiceCliente);
      if (!owner || isRegistered(owner) || people.some(signsInAs(email)))
        return failure('Registrazione non possibile.');

      const flags = Object.entries(params).filter(([name]) => name in Flags);
      Object.assign(owner, { email, password: decryptParam(params.Pwd), account: 'active' });
      Object.assign(owner.client, Object.fromEntries(flags), {
        CodiceUtenteLogin: email,
        Email: email,
        NumeroCellulare: params.Telefono,
        ConsensoContrattualeElettronico: params.ConsensoContrattualeElettronico === '1',
      });
      messages.push({ to: email, text: 'Il tuo account è pronto.' });
      return { Success: true };
    },
  },

  'ws/AreaRiservataApp/1.0/ChangePwdCIAM': {
    method: 'post',
    needs: 'token',
    required: ['IamId', 'NewPwd'],
    answer: ({ person, params }) => {
      if (params.IamId !== person.client.IamID || params.OldPwd !== person.password)
        return failure('La password attuale non è corretta.');
      person.password = params.NewPwd;
      return { Success: true };
    },
  },

  'ws/AreaRiservataApp/1.0/ResetPwdCIAM': {
    method: 'post',
    needs: 'key',
    required: ['Email', 'Processo'],
    answer: ({ params, customers }, { messages }) => {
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
    answer: ({ params, customers }, { people, messages }) => {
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
