import type { UserModel } from '@/access/models/user';
import type { AccidentData, ClaimDraft } from '@/claims/open/models/claimDraft';

/** Input of the functions that build the claim's message. */
export interface MessageInput {
  user: UserModel;
  policy: { number: string };
  draft: ClaimDraft;
  accidentData: AccidentData;
  sessionId?: string;
}

/** Commas separate the fields of the message, so an address can't contain any. */
export const withoutCommas = (address?: string) => address?.replace(/,/g, '_');
