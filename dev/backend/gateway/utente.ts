import { isHolderOf } from '../people';
import { encryptAnswer, readQuestion } from './encrypted';
import type { Endpoints } from './endpoint';

export const utente: Endpoints = {
  'ws/UtenteApp/1.0/GetStatoRegistrazioneCrypt': {
    method: 'get',
    needs: 'key',
    required: ['Data'],
    answer: (call, { people }) => {
      const { CodiceFiscale, PartitaIva } = readQuestion<Record<string, string>>(call);
      const holders = people.filter(isHolderOf(CodiceFiscale ?? PartitaIva));
      return encryptAnswer(
        holders.map(({ client, isRegistered }) => ({
          CodiceCliente: client.CodiceCliente,
          RegistrazioneCompletata: isRegistered,
        })),
      );
    },
  },

  'gateway/Middleware/1.0/VerificaAbilitazioneMinorenne/v1.0': {
    method: 'get',
    needs: 'key',
    required: ['CodiceFiscale', 'canale'],
    answer: ({ params }, { people }) => ({
      VerificaAbilitazioneMinorenneResult: { Autorizzato: people.some(isHolderOf(params.CodiceFiscale)) },
    }),
  },
};
