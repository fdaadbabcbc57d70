import type { AgencyModel } from '@/access/models/agency';
import type { InstalmentEmail, InstalmentEmailOptions } from './instalmentEmail';

export interface Renewal {
  /** Its payment is blocked. */
  blocked: boolean;
  productName?: string;
  good?: string;
  description?: string;
  /** "DD/MM/YYYY" */
  expiration: string;
  /** Days of grace included; negative once they are over. */
  remainingDays: number;
  annualExpiration?: string;
  annualPrize?: string;
  installmentPrize?: string;
  proposalPrize?: string;
  proposalExpiration?: string;
  /** Paid by transfer to the agency. */
  traditional: boolean;
  agencyCode?: string;
  proposal: boolean;
  causal: string;
  codeBlackBox?: string;
}

export interface Instalment {
  iban?: string;
  causal: string;
  referentName?: string;
  agencyCode?: string;
  premium?: string;
}

type Body = Record<string, unknown>;

/** What the button's requests are made of; only some types of buttons have each. */
export interface ButtonRequests {
  /** Absent where the customer has no contract key at the policy's agency. */
  renew?: (refund?: string) => Body;
  quotation?: Body;
  webView?: (isSaleProposal?: boolean) => string;
  installment?: (agency: AgencyModel, options: InstalmentEmailOptions) => InstalmentEmail;
}

/** The button that the customer pressed last. Amounts are texts such as "1200,50". */
export interface AdditionalInfoModel {
  /** The policy's key. */
  id: string;
  hasRenew?: boolean;
  renew?: Renewal;
  ask?: { productName?: string; insuranceNumber?: string };
  installment?: Instalment;
  requests?: ButtonRequests;
  /** Of the policy, where the customer pays by transfer. */
  agency?: AgencyModel;
}
