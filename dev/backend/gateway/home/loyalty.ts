import { AdCodes } from '@/home/loyalty/models/ad';
import { isoDateIn } from '../../samples/days';
import { failure, type Endpoints } from '../endpoint';

export const loyaltyEndpoints: Endpoints = {
  'ws/AreaRiservataApp/1.0/JakalaSSOInfo': {
    method: 'get',
    needs: 'token',
    required: ['CodiceCliente'],
    handler: ({ person, origin }) =>
      person.loyalty
        ? { Token: `loyalty-${person.client.CodiceCliente}`, Url: `${origin}/sites/loyalty/`, CodErrore: '' }
        : { CodErrore: 'KO' },
  },

  'ws/AreaRiservataApp/1.0/JakalaSaldoPunti': {
    method: 'get',
    needs: 'token',
    required: ['CodiceCliente'],
    handler: ({ person }) =>
      person.loyalty?.points ? { Code: 'OK', Props: person.loyalty.points } : { Code: 'KO' },
  },

  'ws/AreaRiservataApp/1.0/JakalaInstantWin': {
    method: 'post',
    needs: 'token',
    required: ['CodiceCliente', 'isActive'],
    handler: ({ person }) => person.loyalty?.contests ?? [],
  },

  'ws/AreaRiservataApp/1.0/GetAssociazioneAnnuncioCliente': {
    method: 'get',
    needs: 'token',
    required: ['CodiceCliente'],
    handler: ({ person }) => ({
      Success: true,
      Annunci: {
        JakalaAnnuncio: [
          {
            CodiceAnnuncio: AdCodes.gift,
            AttivaByDefault: person.hasGift,
            DataInizioValidita: isoDateIn(-10),
            DataFineValidita: isoDateIn(20),
            DescrizioneAnnuncio: 'Un regalo per te',
          },
        ],
      },
    }),
  },

  'ws/AreaRiservataApp/1.0/SetAssociazioneAnnuncioCliente': {
    method: 'post',
    needs: 'token',
    required: ['CodiceCliente', 'CodiceAnnuncio'],
    handler: ({ person, params }) => {
      if (params.CodiceAnnuncio !== AdCodes.gift) return failure('Annuncio non trovato.');
      person.hasGift = false;
      return { Success: true };
    },
  },
};
