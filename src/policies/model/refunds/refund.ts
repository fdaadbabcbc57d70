import { toAmountText } from '@/core/formatters/readAmounts';

export interface RefundRecord {
  Amount: number;
  CreatedAt: string;
  ExpirationDate: string;
  OfferDescription: string;
  OfferTitle: string;
  RemainingAmount: number;
}

/** A voucher that reduces the premium of a renewal. Amounts are texts such as "12,50". */
export class RefundModel {
  readonly amount: string;
  readonly createdAt: string;
  readonly expirationDate: string;
  readonly offerDescription: string;
  readonly offerTitle: string;
  readonly remainingAmount: string;

  constructor(record: RefundRecord) {
    this.amount = RefundModel.convertNumberToDecimalString(record.Amount);
    this.createdAt = record.CreatedAt;
    this.expirationDate = record.ExpirationDate;
    this.offerDescription = record.OfferDescription;
    this.offerTitle = record.OfferTitle;
    this.remainingAmount = RefundModel.convertNumberToDecimalString(record.RemainingAmount);
  }

  /** A missing amount counts as zero. */
  static convertNumberToDecimalString(value?: number | null) {
    return toAmountText(value) || '0,00';
  }
}
