import { defaultValues } from '@/core/configuration/remoteKeys';
import { createPeople } from './people';

const campaigns = { loyalty: ['FEDELTA'], ristorni: ['RISTORNI'], ristorni_speciale: [] };

/** Everything the backend remembers; a family of services keeps its own part here. */
export const createWorld = () => ({
  people: createPeople(),
  remoteConfig: { ...defaultValues, campagne: JSON.stringify(campaigns) } as Record<string, string | number>,
  files: new Map<string, { type: string; content: Buffer }>(),
});

export type World = ReturnType<typeof createWorld>;
