import { displayDateIn } from '../days';
import type { PolicySample } from '../policies/policies';
import { carCover, healthCover } from '../products/covers';
import { vehicles } from '../products/motor';

const insured = ['ELISA', 'PIETRO', 'GIADA', 'MATTEO', 'NOEMI', 'SAMUELE', 'AURORA'];

const fleet = vehicles(
  '02',
  carCover,
  ['VOLVO', 'V60', 'FT654MN'],
  ['FIAT', 'DOBLO', 'GB210RS'],
  ['PEUGEOT', '208', 'GK873TV'],
);

/** Policies with more details than others. */
export const policiesForDetails: PolicySample[] = [
  {
    product: 'carWithBox',
    card: { ...fleet.card, CodiceTipoScatolaNera: '01' },
    goods: fleet.goods,
    hasEveryDocument: true,
  },
  // A suspension lasts eighteen months: this one ends in five.
  { product: 'suspendedCar', registry: { 'Data sospensione polizza': displayDateIn(-395) } },
  {
    product: 'health',
    goods: insured.map((name) => ({ NomeAssicurato: `${name} GRANDI;`, RamiGaranzie: healthCover })),
  },
  // Taken over from another insurer.
  { product: 'business', detailInfo: { numeroPolizzaExZepta: 'ZP-0042-118730' } },
  { product: 'pension', hasEveryDocument: true },
];
