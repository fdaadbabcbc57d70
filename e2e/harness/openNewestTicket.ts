import type { AppPage } from './appPage';

/** Opens the newest request with this name, from the list of request types. */
export const openNewestTicket = async (app: AppPage, name: string) => {
  await app.see('Seleziona una richiesta');
  await app.back();
  await app.press('Consulta le tue richieste');
  await app.see('Richieste aperte');
  await app.page.getByText(name, { exact: true }).filter({ visible: true }).first().click();
};
