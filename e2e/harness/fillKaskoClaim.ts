import type { AppPage } from './appPage';
import { pickSuggestion } from './pickSuggestion';
import { pickToday } from './pickToday';

/** Fills in a claim for damage to the customer's own car, from the choice of the policy to the summary. */
export const fillKaskoClaim = async (app: AppPage) => {
  await app.press('Guida Serena');
  await app.press('Solo il mio veicolo');
  await app.press('Continua');
  await app.press('Kasko');
  await app.press('Continua');
  await pickSuggestion(app, 'Cerca luogo', 'mazzini', 'Via Mazzini, Verona, VR, Italia');
  await pickToday(app);
  await app.type('Inserisci il tuo numero di telefono', '3355550303');
  await app.press('Continua');
  await app.press('Sceglierò in un secondo momento');
  await app.press('Continua');
  await app.see('Verifica i dati');
};
