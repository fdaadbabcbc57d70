import { dayjs } from '@/core/dayjs';
import type { AppPage } from './appPage';

/**
 * Opens the request with this name that was sent today, from the list of request types. The list may still show
 * only the older ones.
 */
export const openNewestTicket = async (app: AppPage, name: string) => {
  await app.see('Seleziona una richiesta');
  await app.back();
  await app.press('Consulta le tue richieste');
  await app.page
    .getByRole('button', { name })
    .filter({ hasText: dayjs().format('DD/MM/YYYY') })
    .click();
};
