import { dayTitle, monthTitle } from '@/ui/pickers/calendar';
import type { AppPage } from './appPage';
import type { BackendControl } from './backendControl';
import { nextMonth } from './nextMonth';

export const IBAN = 'IT60X0542811101000000123456';

/**
 * Opens a field of the form, picks these options one after the other, and waits until the dialog has closed.
 */
export const choose = async (app: AppPage, field: string, ...choices: string[]) => {
  await app.press(field);
  for (const choice of choices) await app.press(choice);
  await app.page.getByRole('dialog').waitFor({ state: 'hidden' });
};

/** Picks the first day of next month. */
export const chooseDay = (app: AppPage, field = 'Seleziona data -') =>
  choose(app, field, monthTitle(nextMonth), dayTitle(nextMonth));

export const expectConfirmEnabled = (app: AppPage, isPossible: boolean) =>
  app.page.getByRole('button', { name: 'Conferma', disabled: !isPossible }).waitFor();

/** Fails unless the last request to the agency contains this text. */
export const expectMessage = async (backend: BackendControl, expected: string) => {
  const { params } = (await backend.received('InvioModuloRichiesta')).at(-1)!;
  if (params.Messaggio !== expected) throw new Error(`The agency was told:${params.Messaggio}`);
};

/** Sends the form from its summary and closes the confirmation. */
export const sendChange = async (app: AppPage) => {
  await app.press('Invia richiesta');
  await app.see('Richiesta inviata correttamente');
  await app.press('Ho capito');
};

/** Returns from a policy's services to the list of policies. */
export const closePolicy = async (app: AppPage) => {
  await app.back();
  await app.see('Data scadenza:');
  await app.back();
};
