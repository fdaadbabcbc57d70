import type { UserModel } from '@/access/models/user';
import type { AccidentData, ClaimDraft } from '@/claims/open/models/claimDraft';

/** What the text of a claim is written from. */
export interface MessageInput {
  user: UserModel;
  policy: { number: string };
  draft: ClaimDraft;
  accidentData: AccidentData;
  sessionId?: string;
}

/** Commas part the fields of the text; those of an address become blanks. */
export const withoutCommas = (address?: string) => address?.replace(/,/g, '_');
