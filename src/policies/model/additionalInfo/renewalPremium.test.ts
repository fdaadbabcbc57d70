/*
 * Checks which premium of a renewal is due: the instalment if both differ, an annual payment if
 * they are equal, or else the only one present.
 */
import type { Renewal } from './renewalRecord';
import { getRenewalPremium } from './renewalPremium';

test.each<[Partial<Renewal>, object | undefined]>([
  [
    { annualPrize: '1200,00', installmentPrize: '100,00' },
    { prize: '100,00', isAnnual: false },
  ],
  [
    { annualPrize: '350,00', installmentPrize: '350,00' },
    { prize: '350,00', isAnnual: true },
  ],
  [{ annualPrize: '245,10' }, { prize: '245,10', isAnnual: true }],
  [{ installmentPrize: '80,50' }, { prize: '80,50', isAnnual: false }],
  [{ annualPrize: '' }, undefined],
])('the renewal %p is paid by %p', (renewal, premium) => {
  // `textPrize` isn't compared; an expected `undefined` is passed on as it is.
  expect(getRenewalPremium(renewal as Renewal)).toEqual(premium && expect.objectContaining(premium));
});
