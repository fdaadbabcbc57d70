import { dayTitle, monthTitle } from '@/ui/pickers/calendar';
import type { AppPage } from './appPage';
import type { BackendControl } from './backendControl';
import { nextMonth } from './nextMonth';

/** Opens a field of the form, and presses one choice after the other. */
export const choose = async (app: AppPage, field: string, ...choices: string[]) => {
  await app.press(field);
  for (const choice of choices) await app.press(choice);
};

/** The first of next month. */
export const chooseDay = (app: AppPage, field = 'Seleziona data -') =>
  choose(app, field, monthTitle(nextMonth), dayTitle(nextMonth));

export const canConfirm = (app: AppPage, isPossible: boolean) =>
  app.page.getByRole('button', { name: 'Conferma', disabled: !isPossible }).waitFor();

/** What the agency was told last. */
export const expectMessage = async (backend: BackendControl, expected: string) => {
  const { params } = (await backend.received('InvioModuloRichiesta')).at(-1)!;
  if (params.Messaggio !== expected) throw new Error(`The agency was told:${params.Messaggio}`);
};
