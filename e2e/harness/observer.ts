import type { Page, TestInfo } from '@playwright/test';
import type { AppPage } from './appPage';
import type { BackendControl } from './backendControl';
import type { StepHooks } from './steps';

export interface LaunchedApp {
  app: AppPage;
  backend: BackendControl;
  page: Page;
  consoleMessages: string[];
  /** Errors that the page has reported. */
  errors: string[];
}

/** Follows a walk. */
export type Observer = (
  launched: LaunchedApp,
  testInfo: TestInfo,
) => Promise<
  StepHooks & {
    /** Runs after the walk, also if it has failed, while its page is still open. */
    end?: () => Promise<void>;
  }
>;
