import { isHolderOf, isRegistered } from '../people';
import { encryptAnswer, readQuestion } from './encrypted';
import type { Endpoints } from './endpoint';

export const utente: Endpoints = {
  'ws/UtenteApp/1.0/GetStatoRegistrazioneCrypt': {
    method: 'get',
    needs: 'key',
    required: ['Data'],
    answer: (call) => {
      const { CodiceFiscale, PartitaIva } = readQuestion(call);
      const holders = call.customers.filter(isHolderOf(CodiceFiscale ?? PartitaIva));
      return encryptAnswer(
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
    answer: ({ params, customers }) => {
      const minor = customers.find(isHolderOf(params.CodiceFiscale));
      return { VerificaAbilitazioneMinorenneResult: { Autorizzato: Boolean(minor?.hasPermission) } };
    },
  },
};
