import type { RequestRenew } from '../vocabulary/requestRenew';

/** What a pressed button knows of its policy. */
export interface ButtonInfo {
  /** One of the `BTT_*` types, or one that the app doesn't know. */
  type: string;
  additionalInfo: Record<string, string | undefined>;
}

/** What the customer is to do next with a policy. */
export interface InsuranceButtonModel {
  /** The policy's. */
  key: string;
  title: string;
  /** When it is due, "DD/MM/YYYY", or nothing. */
  description: string;
  info: ButtonInfo;
  renew: RequestRenew;
  installment: { label?: string; value?: string };
  btnTitle: string;
  enabled: boolean;
}
