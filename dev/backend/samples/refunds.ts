import type { RefundRecord } from '@/policies/model/refunds/refund';
import { inDays } from './days';

export const createRefunds = (): RefundRecord[] => [
  {
    Amount: 25,
    RemainingAmount: 12.5,
    CreatedAt: inDays(-140),
    ExpirationDate: inDays(225),
    OfferTitle: 'Buono rinnovo',
    OfferDescription: 'Sconto sul rinnovo della polizza auto',
  },
];
