import { Flags } from '@/access/models/privacyFlags';
import { holdsPolicy, isHolderOf, isRegistered, signsInAs } from '../../people';
import { decryptParam, encryptResponse, decryptRequest } from '../encryption';
import { failure, type Endpoints } from '../endpoint';

export const registrationEndpoints: Endpoints = {
  'ws/AreaRiservataApp/1.0/RetrieveUtenzaWeb': {
    method: 'post',
    needs: 'key',
    required: ['Email'],
    handler: ({ params, customers }) => {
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
    handler: ({ params, customers }, { people, messages }) => {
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

  'ws/ClienteApp/1.0/GetAnagraficaClienteCrypt': {
    method: 'get',
    needs: 'key',
    required: ['Data'],
    handler: (call) => {
      const { CodiceFiscale, StringaUnicaRegistrazione } = decryptRequest(call);
      const owner = call.customers
        .filter(isHolderOf(CodiceFiscale))
        .find(holdsPolicy(StringaUnicaRegistrazione));
      return owner ? encryptResponse(owner.client) : {};
    },
  },

  'ws/ClienteApp/1.0/GetCodiceClienteByCodiceUtenteLoginCrypt': {
    method: 'get',
    needs: 'key',
    required: ['Data'],
    handler: (call) => {
      const { Email = '', SoloSeRegistrato } = decryptRequest(call);
      const users = call.customers.filter(
        (person) => person.email === Email.toLowerCase() && (isRegistered(person) || !SoloSeRegistrato),
      );
      return encryptResponse(users.map(({ client }) => client.CodiceCliente));
    },
  },

  'ws/UtenteApp/1.0/GetStatoRegistrazioneCrypt': {
    method: 'get',
    needs: 'key',
    required: ['Data'],
    handler: (call) => {
      const { CodiceFiscale, PartitaIva } = decryptRequest(call);
      const holders = call.customers.filter(isHolderOf(CodiceFiscale ?? PartitaIva));
      return encryptResponse(
        holders.map((holder) => ({
          CodiceCliente: holder.client.CodiceCliente,
          RegistrazioneCompletata: isRegistered(holder),
        })),
      );
    },
  },

  'gateway/Middleware/1.0/VerificaAbilitazioneMinorenne/v1.0': {
    method: 'get',
    needs: 'key',
    required: ['CodiceFiscale', 'canale'],
    handler: ({ params, customers }) => {
      const minor = customers.find(isHolderOf(params.CodiceFiscale));
      return { VerificaAbilitazioneMinorenneResult: { Autorizzato: Boolean(minor?.hasPermission) } };
    },
  },
};
