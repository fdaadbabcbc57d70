import { inDays } from '../samples/days';
import type { Endpoints } from './endpoint';

export const loyalty: Endpoints = {
  'ws/AreaRiservataApp/1.0/JakalaSSOInfo': {
    method: 'get',
    needs: 'token',
    required: ['CodiceCliente'],
    answer: ({ person, origin }) =>
      person.isLoyal
        ? { Token: `loyalty-${person.client.CodiceCliente}`, Url: `${origin}/sites/loyalty/`, CodErrore: '' }
        : { CodErrore: 'KO' },
  },

  'ws/AreaRiservataApp/1.0/JakalaSaldoPunti': {
    method: 'get',
    needs: 'token',
    required: ['CodiceCliente'],
    answer: ({ person }) =>
      person.isLoyal
        ? { Code: 'OK', Props: { PointsEnough: 'false', Delta: '-150', Points: '850' } }
        : { Code: 'KO' },
  },

  'ws/AreaRiservataApp/1.0/JakalaInstantWin': {
    method: 'post',
    needs: 'token',
    required: ['CodiceCliente', 'isActive'],
    answer: ({ person }) =>
      person.isLoyal
        ? [
            {
              Name: 'Tenta la fortuna',
              Description: 'Gioca e scopri subito se hai vinto',
              StartDate: inDays(-10),
              EndDate: inDays(20),
              IsActive: true,
              Days: 20,
              Hours: 0,
              Minutes: 0,
            },
          ]
        : [],
  },

  'ws/AreaRiservataApp/1.0/GetAssociazioneAnnuncioCliente': {
    method: 'get',
    needs: 'token',
    required: ['CodiceCliente'],
    answer: ({ person }) => ({
      Success: true,
      Annunci: {
        JakalaAnnuncio: [
          {
            CodiceAnnuncio: 'J1',
            AttivaByDefault: person.isLoyal,
            DataInizioValidita: inDays(-10),
            DataFineValidita: inDays(20),
            DescrizioneAnnuncio: 'Un regalo per te',
          },
        ],
      },
    }),
  },
};
