/** What the customer of a pension can ask for. */
export const IORPRequestTypologiesCodes = {
  newRequest: '01',
  info: '02',
  complaint: '03',
  adherencePaymentMethod: '04',
  recurringPremiumVariation: '05',
} as const;
