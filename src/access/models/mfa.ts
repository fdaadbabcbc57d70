const Enrollments = { sms: 'smsotp', qr: 'totp' } as const;

/** Phone number enrolled for mfa, as the identity provider returns it. */
export interface Factor {
  id: string;
  type: string;
  enabled: boolean;
  validated?: boolean;
  attributes?: { phoneNumber?: string };
}

export interface EnrollmentsModel {
  factors: Factor[];
  count: number;
  limit?: number;
  page?: number;
  total?: number;
}

/** A sent SMS: `correlation` is shown beside the code, `retries` is the number of attempts allowed. */
export interface ChallengeModel {
  id: string;
  userId?: string;
  created?: string;
  updated?: string;
  expiry?: string;
  state?: string;
  correlation?: string;
  phoneNumber?: string;
  attempts?: number;
  retries: number;
}

export const getSmsEnrollmentToTest = ({ factors, count }: EnrollmentsModel) =>
  count === 0 ? undefined : factors.find(({ type, enabled }) => type === Enrollments.sms && enabled);
