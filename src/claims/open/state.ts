import type { Coordinates, ServiceMapItem } from '@/services/map/models/serviceMapItem';
import type { ClaimDraft } from './models/claimDraft';

/** The claim that the customer is opening. There is only one, and it is reset when its screen closes. */
export interface OpenAccidentState extends ClaimDraft {
  /** Route key of the screen that started the claim. */
  screen?: string;
  /** True while the policy and its covered guarantees are loading. */
  load: boolean;
  hasFailed?: boolean;
  /** Centre of the last search for car shops. */
  cartoolSearchPoint?: Coordinates;
  /** Car shops that were found last. They stay when a later search fails. */
  cartools?: ServiceMapItem[];
}

export const openAccidentInitialState: OpenAccidentState = { load: false };
