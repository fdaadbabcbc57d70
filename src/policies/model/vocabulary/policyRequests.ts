/** Codes of the requests that all policies share. */
export const Reg41 = {
  sospensionReactivation: 'request_reactivation_warranty',
  otherRequest: 'other_request',
  additionPayment: 'addition_payment',
  redemption: 'request_redemption',
} as const;
