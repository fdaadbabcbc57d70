/** Amounts are texts such as "1200,50". */
export interface Voucher {
  /** What is left to pay. */
  discount?: string;
  /** What the voucher pays. */
  refund?: string;
}

export interface InstalmentEmailOptions extends Voucher {
  /** The customer's copy, not the agency's. */
  isUser: boolean;
}

/** The templates of an e-mail about a payment, and what fills them. */
export interface InstalmentEmail {
  mailNotRegisteredCode: string;
  mailRegisteredCode: string;
  mailParameters: Record<string, string | undefined>;
}
