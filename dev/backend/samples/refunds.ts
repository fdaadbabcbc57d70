import type { RefundRecord } from '@/policies/model/refunds/refund';
import { inDays } from './days';

/** Spent at an agency only; the remote values list these titles. */
export const specialOffers = ['Buono Casa RI23', 'Buono Viaggi RI24'];

export type Voucher = [title: string, amount: number, left: number];

const leftOfOne: Voucher[] = [['Buono rinnovo', 25, 12.5]];

/** One of them has been spent. */
export const manyVouchers: Voucher[] = [
  ['Buono rinnovo', 300, 300],
  ['Buono di benvenuto', 50, 0],
  [specialOffers[0], 40, 40],
  [specialOffers[1], 75, 75],
];

export const createRefunds = (vouchers = leftOfOne) =>
  vouchers.map(([OfferTitle, Amount, RemainingAmount]): RefundRecord => ({
    Amount,
    RemainingAmount,
    CreatedAt: inDays(-140),
    ExpirationDate: inDays(225),
    OfferTitle,
    OfferDescription: 'Sconto sul rinnovo della polizza auto',
  }));
