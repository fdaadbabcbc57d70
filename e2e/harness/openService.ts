import type { AppPage } from './appPage';
import { openPolicy } from './openPolicy';

/** Opens a service of a policy, from a list of policies. */
export const openService = async (app: AppPage, policy: string, service: string) => {
  await openPolicy(app, policy);
  await app.press('Gestisci la tua polizza');
  await app.press(service);
};
