import type { RefundRecord } from '@/policies/model/refunds/refund';
import { isoDateIn } from '../days';

/** Can be spent at an agency only. The remote configuration lists these titles. */
export const specialOffers = ['Premio Speciale RI23', 'Premio Speciale RI24'];

export type Voucher = [title: string, amount: number, left: number];

const leftOfOne: Voucher[] = [['Buono rinnovo', 25, 12.5]];

/** One of them is spent. Titles end with the voucher's year. */
export const manyVouchers: Voucher[] = [
  ['Bonivel RI24', 300, 300],
  ['Bonivel RI23', 50, 0],
  [specialOffers[0], 40, 40],
  [specialOffers[1], 75, 75],
];

export const createRefunds = (vouchers = leftOfOne) =>
  vouchers.map(([OfferTitle, Amount, RemainingAmount], index): RefundRecord => ({
    Amount,
    RemainingAmount,
    CreatedAt: isoDateIn(-140 - index * 90),
    ExpirationDate: isoDateIn(225),
    OfferTitle,
    OfferDescription: 'Sconto sul rinnovo della polizza auto',
  }));
