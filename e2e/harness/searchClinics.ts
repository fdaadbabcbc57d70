import type { AppPage } from './appPage';

/** Opens the clinics on the map of services. */
export const searchClinics = async (app: AppPage) => {
  await app.press('Strutture sanitarie');
  await app.press('Seleziona un prodotto:');
  await app.press('Salute Piena');
  await app.press('Applica filtri');
};
