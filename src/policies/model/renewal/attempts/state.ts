import type { PressedButton } from '../../additionalInfo/additionalInfo';
import { getDueDate } from '../../cards/insuranceButton';
import type { RefundModel } from '../../refunds/refund';

export type AttemptKind = 'price' | 'renewal' | 'instalment';
export type Step = 'event' | 'agency';

/** Progress of an operation with several requests, each of which may fail. */
export interface Attempt {
  id: string;
  kind: AttemptKind;
  startedAt: number;
  /** Steps that the backend has accepted. */
  accepted: Step[];
  /** Amount of the voucher, such as "50,00". The premium may change before a retry. */
  refund?: string;
  /** The first step, while the app doesn't know whether the backend has accepted it. */
  unsettled?: {
    step: Step;
    sentAt: number;
    /** When the request failed. Missing while it is pending, and if the app or the session ended meanwhile. */
    failedAt?: number;
    /** The customer's vouchers before the step was sent. */
    vouchers: RefundModel[];
  };
  /** Set for renewals only: all other attempts are removed once they are finished. */
  isFinished?: boolean;
}

export interface AttemptsState {
  /** Code of the customer. */
  owner?: string;
  byId: Record<string, Attempt>;
  /** True if a payment may have spent vouchers since they were read. */
  areVouchersOutdated: boolean;
}

export const noAttempts: AttemptsState = { byId: {}, areVouchersOutdated: false };

export const filterAttempts = (byId: AttemptsState['byId'], isKept: (attempt: Attempt) => boolean) =>
  Object.fromEntries(Object.entries(byId).filter(([, attempt]) => isKept(attempt)));

export const getAttemptId = (kind: AttemptKind, { id, info }: PressedButton) =>
  [kind, id, getDueDate(info)].join(' ');
