import type { AppPage } from './appPage';
import type { BackendControl } from './backendControl';

export interface WalkFixtures {
  app: AppPage;
  backend: BackendControl;
}

interface Steps {
  (walked: WalkFixtures): Promise<void>;
}

export interface Walk {
  /** Name of the walk's file, for example "signIn". */
  topic: string;
  name: string;
  steps: Steps;
}

const walks: Omit<Walk, 'topic'>[] = [];

/** Defines an end-to-end test. It runs in its own page with its own backend. */
export const walk = (name: string, steps: Steps) => {
  walks.push({ name, steps });
};

/** Returns the walks defined since the last call, which are those of the file loaded last. */
export const collectWalks = (topic: string): Walk[] => walks.splice(0).map((taken) => ({ topic, ...taken }));
