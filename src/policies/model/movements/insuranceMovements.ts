export const Movements = { payments: 'PAYMENTS', redemptions: 'REDEMPTIONS' } as const;

export const MovementStatus = { paied: 'PAGATO', toPay: 'DA PAGARE' } as const;

export interface Movement {
  /** "DD/MM/YYYY" */
  paymentDate: string;
  amount: string;
  typology?: string;
  movementType: (typeof Movements)[keyof typeof Movements];
  /** Payments have one; the backend may know more than the two above. */
  status?: string;
}

type MovementsByYear = Record<string, Movement[]>;

/** What was paid into a savings policy, and out of it. */
export interface InsuranceMovementsModel {
  payments: MovementsByYear;
  redemptions: MovementsByYear;
  /** Both, the newest first. */
  movements: MovementsByYear;
}
