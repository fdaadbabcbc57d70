import { expectCalls } from './harness/expectCalls';
import { pickSuggestion } from './harness/pickSuggestion';
import { signInToLusenta } from './harness/signInToLusenta';
import { walk } from './harness/walk';

const link = 'cvn://main/apri_alert_meteo';

walk('a place is added to the weather alerts, and removed', async ({ app, backend }) => {
  await app.open({ link });
  await app.signIn('silvia.leone@example.it');
  await app.see('Come funziona il servizio Alert Meteo?');
  await app.press('Ho capito');
  await app.see('Questi sono i tuoi luoghi preferiti');

  const add = () => pickSuggestion(app, 'Aggiungi nuovo luogo', 'Nap', 'Napoli, NA, Italia');
  await backend.injectFault('SetZona', { body: {} });
  await add();
  await app.see('Ops! Qualcosa è andato storto... Riprova più tardi');
  await app.press('Ho capito');
  await add();
  // The search field shows the place's name until the place is added.
  await app.see('Aggiungi nuovo luogo');
  await app.press('Napoli, NA, Italia');
  await app.see(/^Vuoi eliminare/);
  await app.press('Conferma');
  await app.see('Luogo eliminato');
  await app.press('Ho capito');
  await app.waitUntilHidden('Napoli, NA, Italia');
});

walk('the weather screen asks for the permission first, then for the topic', async ({ app, backend }) => {
  const topics = [{ Codice: 'METEO', Abilitato: false }];
  await backend.injectFault('GetDatiDispositivoByCliente', {
    body: { Dispositivi: [{ IdDispositivo: 'preview-device', ConfigurazioneArgomentoNotifica: topics }] },
  });
  await app.open({ company: '3', notifications: 'blocked', link });
  await signInToLusenta({ app, backend }, 'ugo.marini@example.it');
  await app.see('Come funziona il servizio Alert Meteo?');
  await app.back();
  await app.see('Attiva le notifiche');
  await app.press('Non ora');
  await app.see('Notifiche meteo disattivate');
  await app.press('Vai a impostazioni app');
  await app.back();
  await app.see('Aggiungi nuovo luogo');
  await expectCalls(backend, 'GetZone', 0);
  await app.setPermissions({ notifications: 'granted' });
  await app.see('Questi sono i tuoi luoghi preferiti');
});

walk('places that failed to load can be loaded again', async ({ app, backend }) => {
  const ATTEMPTS = 3;
  await backend.injectFault('GetZone', { status: 500, times: ATTEMPTS });
  await app.open({ link });
  await app.signIn();
  await app.press('Ho capito');
  await app.press('Riprova');
  await app.see('Non hai luoghi salvati');
});
