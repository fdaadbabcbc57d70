/*
 * Defines the motor products on top of a helper that turns vehicles into a card and a list of
 * insured goods. The card describes the first vehicle, while the goods contain all of them with
 * the same cover. Each product spreads the helper's result first and then adds its codes, dates
 * and price.
 */
import type { BranchRecord } from '@/policies/model/guarantees/insuranceGuarantee';
import { displayDateIn } from '../days';
import { carCover, mopedCover } from './covers';
import type { Product } from './product';

/**
 * All three parts are strings, so the compiler doesn't notice if they are swapped. FIAT, PANDA and
 * GA123BC become "FIAT PANDA, GA123BC" in the goods.
 */
type Vehicle = [brand: string, model: string, plate: string];

/** Lists of policies contain the first vehicle only. */
export const vehicles = (sector: string, cover: BranchRecord[], first: Vehicle, ...others: Vehicle[]) => ({
  label: "Per l'auto",
  sector: 'R' as const,
  card: { Marca: first[0], Modello: first[1], Targa: first[2], CodiceSettoreAuto: sector },
  goods: [first, ...others].map(([brand, model, plate]) => ({
    MarcaModelloOTarga: `${brand} ${model}, ${plate}`,
    RamiGaranzie: cover,
  })),
});

/**
 * Kept in a constant because `carWithBox` extends its card: a new `card` replaces the spread one,
 * so the vehicle's fields must be copied into it.
 */
const connected = vehicles('02', carCover, ['VOLVO', 'V60', 'FT654MN']);

/**
 * `car` and `suspendedCar` have the same codes and name; the suspension date in `registry` and the
 * missing button set the latter apart.
 */
export const motor = {
  car: {
    ...vehicles('01', carCover, ['FIAT', 'PANDA', 'GA123BC']),
    codes: { '1': '936C', '3': '200936' },
    name: 'Guida Serena',
    expiresInDays: 30,
    premium: 486.5,
    detail: { MostraCarroattrezzi: true },
    button: 'BTT_RINNOVO',
  },
  /** One contract for two cars, with a price above a thousand euros. */
  twoCars: {
    ...vehicles('01', carCover, ['FORD', 'FOCUS', 'FB456CD'], ['TOYOTA', 'YARIS', 'GH789EF']),
    codes: { '1': '936D', '3': '200937' },
    name: 'Guida Serena Famiglia',
    expiresInDays: 41,
    premium: 1240.8,
    detail: { MostraCarroattrezzi: true },
    button: 'BTT_RINNOVO_MEF',
  },
  suspendedCar: {
    ...vehicles('01', carCover, ['RENAULT', 'CLIO', 'EZ321KL']),
    codes: { '1': '936C', '3': '200936' },
    name: 'Guida Serena',
    expiresInDays: 160,
    premium: 512,
    registry: { 'Data sospensione polizza': displayDateIn(-530) },
  },
  moped: {
    ...vehicles('05', mopedCover, ['PIAGGIO', 'LIBERTY', 'X7H2KP']),
    codes: { '1': '935', '3': '200935' },
    name: 'Due Ruote',
    expiresInDays: 90,
    premium: 318.25,
    button: 'BTT_VAI_IN_AGENZIA',
  },
  carWithBox: {
    ...connected,
    card: { ...connected.card, CodiceTipoScatolaNera: '01' },
    codes: { '1': '936E', '3': '200938' },
    name: 'Guida Connessa',
    expiresInDays: 18,
    premium: 702.4,
    detail: { DescrizioneTipoScatolaNera: 'Dispositivo OCTO', MostraCarroattrezzi: true },
    button: 'BTT_RINNOVO',
  },
} satisfies Record<string, Product>;
