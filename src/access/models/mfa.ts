const Enrollments = { sms: 'smsotp', qr: 'totp' } as const;

/** One second factor of the customer, as the identity provider gives it. */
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

/** An SMS on its way: `correlation` is shown beside the code, `retries` are the attempts it allows. */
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
