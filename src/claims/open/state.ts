import type { ClaimDraft } from './models/claimDraft';

/** The one claim that the customer is opening. It ends with the screen that began it. */
export interface OpenAccidentState extends ClaimDraft {
  /** The key of the screen that began the claim, and ends it. */
  screen?: string;
  /** The claim's policy, and what that covers at home, are on their way. */
  load: boolean;
  /** They didn't come. */
  hasFailed?: boolean;
}

export const openAccidentInitialState: OpenAccidentState = { load: false };
