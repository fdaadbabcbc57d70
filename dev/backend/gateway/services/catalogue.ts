import type { Person } from '../../people';
import { pairs } from '../../samples/pairs';
import { platesOf } from '../../samples/policies/plates';
import type { ProductName } from '../../samples/products';
import type { Endpoints } from '../endpoint';

/** Products that include each service: a policy in force on one of them enables it. */
const productsOf: Record<string, ProductName[]> = {
  '38': ['health'],
  '39': ['car', 'twoCars', 'carWithBox'],
  '47': ['car'],
  '48': ['home'],
  '49': ['health'],
  '51': ['home'],
  '52': ['health'],
  '53': ['home'],
};

/** Services that no product includes are listed with the health policies. */
const EXTRA: ProductName[] = ['health'];

const infoOf: Record<string, Record<string, string>> = { '55': { nomeProdotto: 'Medvola Famiglia' } };

const servicesOf = ({ policies, services }: Person) =>
  Object.keys({ ...productsOf, ...services }).map((Codice) => {
    const names = productsOf[Codice] ?? EXTRA;
    const covering = policies.filter(({ state, product }) => state === 'V' && names.includes(product));
    return {
      Codice,
      Abilitato: services[Codice] ?? covering.length > 0,
      ListaExtraInfo: covering.map((policy) => ({
        NumeroPolizza: policy.record.NumeroPolizza,
        ListaTarga: platesOf(policy),
      })),
      InfoAddizionali: infoOf[Codice] ? [{ ChiaveValore: pairs(infoOf[Codice]) }] : [],
    };
  });

export const catalogueEndpoints: Endpoints = {
  'ws/AreaRiservataApp/1.0/GetAbilitazioneServiziApp': {
    method: 'get',
    needs: 'token',
    required: ['CodiceCliente'],
    handler: ({ person }) => ({ InfoServiziApp: servicesOf(person) }),
  },
};
