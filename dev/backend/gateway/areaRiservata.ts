import type { RefundRecord } from '@/policies/model/models/refund';
import { isHolderOf } from '../people';
import { decryptParam } from './encrypted';
import type { Endpoints } from './endpoint';

const refusal = (text: string) => ({ Success: false, DescrizioneErrore: text });

const refunds: RefundRecord[] = [
  {
    Amount: 25,
    RemainingAmount: 12.5,
    CreatedAt: '2026-05-04T00:00:00',
    ExpirationDate: '2027-05-04T00:00:00',
    OfferTitle: 'Buono rinnovo',
    OfferDescription: 'Sconto sul rinnovo della polizza auto',
  },
];

export const areaRiservata: Endpoints = {
  'ws/AreaRiservataApp/1.0/UpdateUltimoAccesso': {
    method: 'post',
    needs: 'token',
    required: ['CodiceCliente'],
    answer: () => ({ Success: true }),
  },

  'ws/AreaRiservataApp/1.0/GetRewardRistorni': {
    method: 'get',
    needs: 'token',
    required: ['CodiceCliente', 'CCU'],
    answer: ({ person }) => ({
      Success: true,
      Ristorni: person.client.Segmenti?.includes('RISTORNI') ? refunds : [],
    }),
  },

  'ws/AreaRiservataApp/1.0/SalvaConsensoContrattualeElettronico': {
    method: 'post',
    needs: 'token',
    required: ['ConsensoContrattualeElettronico'],
    answer: ({ person, params }) => {
      person.client.ConsensoContrattualeElettronico = params.ConsensoContrattualeElettronico;
      return { Success: true };
    },
  },

  'ws/AreaRiservataApp/1.0/ChangePwdCIAM': {
    method: 'post',
    needs: 'token',
    required: ['IamId', 'OldPwd', 'NewPwd'],
    answer: ({ person, params }) => {
      if (params.IamId !== person.client.IamID || params.OldPwd !== person.password)
        return refusal('La password attuale non è corretta.');
      person.password = params.NewPwd;
      return { Success: true };
    },
  },

  'ws/AreaRiservataApp/1.0/ResetPwdCIAM': {
    method: 'post',
    needs: 'key',
    required: ['Email', 'Processo'],
    answer: ({ params }, { people }) => {
      const isOwner = isHolderOf(params.CodiceFiscale ?? params.PartitaIva);
      const owner = people.find((person) => person.email === params.Email.toLowerCase() && isOwner(person));
      return owner?.isRegistered ? { Success: true } : refusal('Utenza non trovata.');
    },
  },

  'ws/AreaRiservataApp/1.0/RetrieveUtenzaWeb': {
    method: 'post',
    needs: 'key',
    required: ['Email'],
    answer: ({ params }, { people }) => {
      const isOwner = isHolderOf(params.CodiceFiscale ?? params.PartitaIVA);
      const owner = people.find((person) => person.email === params.Email.toLowerCase() && isOwner(person));
      return owner
        ? { Success: true, UtenzaWeb: owner.client.CodiceCliente }
        : refusal('Cliente non trovato.');
    },
  },

  'ws/AreaRiservataApp/1.0/RegistrazioneUtenzaCIAM': {
    method: 'post',
    needs: 'key',
    required: ['CodiceCliente', 'Email', 'Pwd', 'Telefono', 'CodiceTipoCliente', 'Processo'],
    answer: ({ params }, { people }) => {
      const owner = people.find(({ client }) => client.CodiceCliente === params.CodiceCliente);
      if (!owner || owner.isRegistered) return refusal('Registrazione non possibile.');
      const email = decryptParam(params.Email).toLowerCase();
      Object.assign(owner, { email, password: decryptParam(params.Pwd), isRegistered: true });
      Object.assign(owner.client, {
        CodiceUtenteLogin: email,
        Email: email,
        NumeroCellulare: params.Telefono,
      });
      return { Success: true };
    },
  },

  'ws/AreaRiservataApp/1.0/ChangeUsernameCIAM': {
    method: 'post',
    needs: 'key',
    required: ['CodiceFiscale', 'NuovaEmail'],
    answer: ({ params }, { people }) => {
      const email = decryptParam(params.NuovaEmail).toLowerCase();
      const owner = people.find(isHolderOf(decryptParam(params.CodiceFiscale)));
      if (!owner || people.some((person) => person.email === email)) return refusal('Email non disponibile.');
      owner.email = email;
      owner.client.CodiceUtenteLogin = email;
      return { Success: true };
    },
  },
};
