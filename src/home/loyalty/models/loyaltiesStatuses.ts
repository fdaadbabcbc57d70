/** Whether the customer takes part in the loyalty programme. */
export const LoyaltiesStatuses = {
  unknown: 'unknown',
  active: 'active',
  disabled: 'disabled',
} as const;

export type LoyaltiesStatus = (typeof LoyaltiesStatuses)[keyof typeof LoyaltiesStatuses];
