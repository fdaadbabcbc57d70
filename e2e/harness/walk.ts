import type { AppPage } from './appPage';
import type { BackendControl } from './backendControl';

export interface Steps {
  (walked: { app: AppPage; backend: BackendControl }): Promise<void>;
}

export interface Walk {
  name: string;
  steps: Steps;
}

const walks: Walk[] = [];

/** One road through the app, in a page and with a backend of its own. */
export const walk = (name: string, steps: Steps) => {
  walks.push({ name, steps });
};

export const takeWalks = () => walks.splice(0);
