import type { AppPage } from './harness/appPage';
import { choose, expectMessage } from './harness/changeForm';
import { expectCalls } from './harness/expectCalls';
import { signInToLusenta } from './harness/signInToLusenta';
import { walk } from './harness/walk';

const PROFILE = 'cvn://main/tabs/profilo';
const SAVE = 'UpdateClienteByCodCliente';
const SENDING = 'InvioModuloRichiesta';

const save = (app: AppPage) => app.page.getByRole('button', { name: 'Salva' }).dblclick();

walk(
  'new contacts are sent to the agency, and stay in the form until it has processed them',
  async ({ app, backend }) => {
    await app.open({ link: PROFILE });
    await app.signIn();
    await app.see('I tuoi contatti');
    await app.press('Modifica I tuoi contatti');
    await app.type('Email', 'anna.nuova@');
    await app.type('Cellulare', '333 555 0177');
    await app.see('Errore - Inserisci una mail valida');
    await app.page.getByRole('button', { name: 'Salva', disabled: true }).waitFor();
    await app.type('Email', ' anna.nuova@example.it ');

    await app.press('Chiudi');
    await app.press('Continua modifica');
    await app.waitUntilHidden('Continua modifica');
    await backend.injectFault(SENDING, { body: { Success: false } });
    await app.press('Salva');
    await app.see('Ops! Qualcosa è andato storto... Riprova più tardi');
    await app.press('Ho capito');
    await save(app);
    await app.see('Modifica dati di contatto');
    await expectCalls(backend, SENDING, 2);
    await expectMessage(
      backend,
      'Il Cliente ha richiesto la modifica dei dati di contatto.<br>Email: anna.nuova@example.it<br>Cellulare: 3335550177',
    );
    await app.press('Ho capito');
    await app.see('anna.bianchi@example.it');
  },
);

walk('a first profession is saved, and a rejected one changes nothing', async ({ app, backend }) => {
  await app.open({ link: PROFILE });
  await app.signIn('davide.gallo@example.it');
  await app.see('Professione');
  await app.press('Modifica Professione');
  await choose(app, 'Condizione professionale', 'Lavoratore autonomo');
  await choose(app, 'Artigiano', 'Commerciante');
  await save(app);
  await app.see('Commerciante');
  await expectCalls(backend, SAVE, 1);

  await backend.injectFault(SAVE, { body: { Success: false } });
  await app.press('Modifica Professione');
  await choose(app, 'Condizione professionale', 'Altra condizione');
  await app.press('Salva');
  await app.see('Si è verificato un errore, si prega di riprovare più tardi');
  await app.press('OK');
  await app.see('Commerciante');

  await app.press('Modifica Professione');
  await app.press('Chiudi');
  await app.press('Elimina');
  await app.waitUntilHidden('Salva');
  await app.see('Commerciante');
});

walk('a Lusenta company changes its sector', async ({ app, backend }) => {
  await app.open({ company: '3', link: PROFILE });
  await signInToLusenta({ app, backend }, 'tipografia.neri@example.it');
  await app.see('Attività');
  await app.press('Modifica Attività');
  await choose(app, 'Macro settore', 'Costruzioni');
  await app.press('Salva');
  await app.see('Edilizia');
});
