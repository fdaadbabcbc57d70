import { signInToLusenta } from './harness/signInToLusenta';
import { walk } from './harness/walk';

walk('a tow truck is requested for one of two cars', async ({ app, backend }) => {
  await app.open({ link: 'cvn://main/rovix24' });
  await app.signIn('ilaria.grassi@example.it');
  await app.see('FT654MN');
  await app.press('bottone aiuto');
  await app.see('Conferma la tua posizione');
  await app.press('Ho capito');
  await backend.injectFault('EncryptAES', { status: 500, times: 3 });
  await app.press('GA123BC');
  await app.see('Servizio non disponibile si prega di riprovare più tardi');
  await app.press('OK');
  await app.press('GA123BC');
  await app.seeInIframe('/sites/roadside/intake');

  const { params } = (await backend.received('EncryptAES')).at(-1)!;
  if (JSON.parse(params.Data).targa !== 'GA123BC') throw new Error(`It was called with ${params.Data}`);
});

walk('a plate number shows whether its car is insured', async ({ app, backend }) => {
  await app.open({ company: '3', link: 'cvn://main/apri_verifica_targa' });
  await signInToLusenta({ app, backend }, 'stefano.bassi@example.it');
  await app.type('Inserisci la targa', 'ga123');
  await app.press('Verifica targa');
  await app.see('Attenzione! Dati non inseriti correttamente');

  const check = async (plate: string, result: string) => {
    await app.type('Inserisci la targa', plate);
    await app.press('Verifica');
    await app.see(result);
    await app.press('Ho capito');
  };
  await check('ga 123 bc', 'Il veicolo è assicurato');
  await check('ZZ999ZZ', 'Il veicolo non è assicurato');
  await backend.injectFault('VerificaCoperturaTarga', { status: 500, times: 3 });
  await check('GA123BC', 'Attenzione: servizio non disponibile si prega di riprovare più tardi');
  await app.press('Verifica');
  await app.see('Il veicolo è assicurato');
});

walk('"back" from an appointment form opens the map that it was opened from', async ({ app }) => {
  await app.open({ link: 'cvn://main/cerca_servizi' });
  await app.signIn();
  await app.press('Agenzia');
  await app.page.getByTitle('Agenzia Milano 3').dispatchEvent('click');
  await app.press('Dettagli');
  const name = await app.page.getByRole('heading').last().innerText();
  await app.press('Appuntamento in agenzia');
  await app.see('Nome agenzia :');
  await app.see(name);
  await app.back();
  await app.see('Cerca servizi');
});
