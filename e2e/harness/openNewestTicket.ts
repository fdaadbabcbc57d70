import type { AppPage } from './appPage';

/** From the requests for savings to what has been asked for last by this name. */
export const openNewestTicket = async (app: AppPage, name: string) => {
  await app.see('Seleziona una richiesta');
  await app.back();
  await app.press('Consulta le tue richieste');
  await app.see('Richieste aperte');
  await app.page.getByText(name, { exact: true }).filter({ visible: true }).first().click();
};
