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
  /** Of the file that it stands in, as in "signIn". */
  topic: string;
  name: string;
  steps: Steps;
}

const walks: Omit<Walk, 'topic'>[] = [];

/** One road through the app, in a page and with a backend of its own. */
export const walk = (name: string, steps: Steps) => {
  walks.push({ name, steps });
};

/** Those of the files that were loaded since it was last asked. */
export const collectWalks = (topic: string): Walk[] => walks.splice(0).map((taken) => ({ topic, ...taken }));
