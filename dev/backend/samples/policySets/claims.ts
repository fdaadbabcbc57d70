/*
 * Lists policies whose goods and card lead to different claims. The plate on the card matters
 * most: createClaim adds a body shop if there is one, even for a travel policy.
 */
import type { PolicySample } from '../policies/policies';
import { carCover, mopedCover } from '../products/covers';
import { vehicles } from '../products/motor';

/**
 * Kept apart so that goods and card can be used separately. Targa must be cleared after spreading
 * the card, or the plate would return.
 */
const withoutPlate = vehicles('01', carCover, ['FIAT', 'TIPO', 'EW905HT']);

/** Policies with different guarantees and plates, which change the steps of a claim. */
export const policiesForClaims: PolicySample[] = [
  { product: 'car' },
  {
    product: 'car',
    name: 'Guida Essenziale',
    ...vehicles('01', mopedCover, ['OPEL', 'CORSA', 'DK507PL']),
  },
  { product: 'twoCars' },
  {
    product: 'car',
    name: 'Guida Senza Targa',
    goods: withoutPlate.goods,
    card: { ...withoutPlate.card, Targa: undefined },
  },
  { product: 'travel', name: 'Valigia in Auto', card: { Targa: 'GA123BC' } },
  { product: 'travel' },
  { product: 'home' },
  { product: 'healthNetwork' },
  { product: 'business' },
];
