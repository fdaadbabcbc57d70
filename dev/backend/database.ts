import { defaultValues } from '@/core/configuration/remoteKeys';
import type { FileSession } from './gateway/requests/uploads';
import type { ClaimDraft } from './gateway/claims/open';
import { createFactor, type Challenge, type Factor } from './identity/factors';
import { createPeople } from './people';
import { specialOffers } from './samples/policies/refunds';

const campaigns = { loyalty: ['FEDELTA'], ristorni: ['RISTORNI'], ristorni_speciale: specialOffers };

/**
 * Enables every feature. The default value of a boolean key is the key's own name, which is replaced here.
 */
const remoteConfig = {
  ...Object.fromEntries(
    Object.entries(defaultValues).map(([key, value]) => [key, value === key ? 'true' : value]),
  ),
  campagne: JSON.stringify(campaigns),
};

/** A text message or an e-mail. */
export interface Message {
  to: string;
  text: string;
}

/** All data of the local backend, kept in memory. */
export const createDatabase = () => ({
  people: createPeople(),
  factors: [{ ...createFactor('30000001', '+393355550301'), validated: true }],
  challenges: new Map<string, { challenge: Challenge; factor: Factor; code: string }>(),
  /** Time at which each refresh token was first exchanged for new tokens. */
  spentTokens: new Map<string, number>(),
  messages: [] as Message[],
  claimDrafts: [] as ClaimDraft[],
  fileSessions: new Map<string, FileSession>(),
  remoteConfig: { ...remoteConfig } as Record<string, string | number>,
  files: new Map<string, { type: string; content: Buffer }>(),
});

export type Database = ReturnType<typeof createDatabase>;
