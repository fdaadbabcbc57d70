/*
 * Lists policies for trying out changes by form, with guarantees, addresses and payment intervals
 * set where the products' defaults don't suffice. Guarantees are attached to the insured goods,
 * not to the policy, and passed on through the `goods` override, which replaces the product's
 * list.
 */
import type { BranchRecord } from '@/policies/model/guarantees/insuranceGuarantee';
import type { PolicySample } from '../policies/policies';
import { homeCover } from '../products/covers';
import { motor } from '../products/motor';

/** Guarantees with the codes that the form for car changes knows. */
const carCover: BranchRecord[] = [
  { CodiceRamo: '0', Garanzie: [{ Codice: '0050', Descrizione: 'RESPONSABILITA CIVILE AUTO' }] },
  { CodiceRamo: '0', Garanzie: [{ Codice: '3063', Descrizione: 'CRISTALLI' }] },
];

/**
 * Shares a home policy with `theft`. They have different branch codes, 03 and 07, and the damaged
 * home uses a third one, 10, on a copy of homeCover's first branch.
 */
const homeLiability = {
  CodiceRamo: '03',
  DescRamo: 'RESPONSABILITA CIVILE',
  Garanzie: [{ Descrizione: 'DANNI A TERZI', SommaAssicurata: 1000000 }],
};
const theft = {
  CodiceRamo: '07',
  DescRamo: 'FURTO',
  Garanzie: [{ Descrizione: 'FURTO IN CASA', SommaAssicurata: 8000 }],
};

/**
 * Copies each good, so the goods of the shared motor product stay as they are. Guarantees that a
 * good already has are replaced, not extended.
 */
const covered = (goods: object[], RamiGaranzie: BranchRecord[]) =>
  goods.map((good) => ({ ...good, RamiGaranzie }));

const address = { Indirizzo: 'VIA DEI TIGLI 8' };

/** All policies that employees can change by a form, and a cash account. */
export const policiesForChanges: PolicySample[] = [
  { product: 'car', goods: covered(motor.car.goods, carCover) },
  { product: 'suspendedCar', name: 'Guida Sospesa' },
  { product: 'moped' },
  { product: 'home', goods: covered([address], [homeLiability, theft]) },
  {
    product: 'home',
    name: 'Casa Danneggiata',
    goods: covered([address], [{ ...homeCover[0], CodiceRamo: '10' }]),
  },
  { product: 'savings', registry: { Frazionamento: 'Mensile' } },
  { product: 'savings', name: 'Domani Unico', registry: { Frazionamento: 'Unico' } },
  { product: 'investment' },
  { product: 'cashAccount' },
];
