import { defaultValues } from '@/core/configuration/remoteKeys';
import type { FileSession } from './gateway/requests/uploads';
import type { ClaimDraft } from './gateway/claims/open';
import { createFactor, type Challenge, type Factor } from './identity/factors';
import { createPeople } from './people';
import { specialOffers } from './samples/policies/refunds';

const campaigns = { loyalty: ['FEDELTA'], ristorni: ['RISTORNI'], ristorni_speciale: specialOffers };

/** Everything is on; a yes-or-no key has its own name for a default, which means nothing. */
const remoteConfig = {
  ...Object.fromEntries(
    Object.entries(defaultValues).map(([key, value]) => [key, value === key ? 'true' : value]),
  ),
  campagne: JSON.stringify(campaigns),
};

/** What reaches a customer by text message or by e-mail. */
export interface Message {
  to: string;
  text: string;
}

/** Everything the backend remembers; a family of services keeps its own part here. */
export const createDatabase = () => ({
  people: createPeople(),
  factors: [{ ...createFactor('30000001', '+393355550301'), validated: true }],
  challenges: new Map<string, { challenge: Challenge; factor: Factor; code: string }>(),
  /** When each refresh token was first exchanged for new tokens. */
  spentTokens: new Map<string, number>(),
  messages: [] as Message[],
  claimDrafts: [] as ClaimDraft[],
  fileSessions: new Map<string, FileSession>(),
  remoteConfig: { ...remoteConfig } as Record<string, string | number>,
  files: new Map<string, { type: string; content: Buffer }>(),
});

export type Database = ReturnType<typeof createDatabase>;
