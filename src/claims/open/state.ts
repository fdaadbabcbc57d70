import type { ClaimDraft } from './models/claimDraft';

/** The claim that the customer is opening. There is only one, and it is reset when its screen closes. */
export interface OpenAccidentState extends ClaimDraft {
  /** Route key of the screen that started the claim. */
  screen?: string;
  /** True while the policy and its covered guarantees are loading. */
  load: boolean;
  hasFailed?: boolean;
}

export const openAccidentInitialState: OpenAccidentState = { load: false };
