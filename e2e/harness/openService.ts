import type { AppPage } from './appPage';
import { openPolicy } from './openPolicy';

/** One of those that a policy's page offers, from a list of policies. */
export const openService = async (app: AppPage, policy: string, service: string) => {
  await openPolicy(app, policy);
  await app.press('Gestisci la tua polizza');
  await app.press(service);
};
