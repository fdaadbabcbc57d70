/** Codes of the requests about a pension. */
export const IORPRequestTypologiesCodes = {
  newRequest: '01',
  info: '02',
  complaint: '03',
  adherencePaymentMethod: '04',
  recurringPremiumVariation: '05',
} as const;
