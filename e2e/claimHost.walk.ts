import dayjs from 'dayjs';
import { dayTitle } from '@/ui/pickers/calendar';
import { expectCalls } from './harness/expectCalls';
import { pick } from './harness/pick';
import { walk } from './harness/walk';

const LINK = 'cvn://main/apri_sinistro';

walk(
  'a claim is given up after a question; one in free words outlives a failure and a change of mind',
  async ({ app, backend }) => {
    await app.open({ link: LINK });
    await app.signIn('fabio.testa@example.it');
    await app.press('Casa Protetta');
    await app.see('Apertura sinistro casa');
    await app.press('Chiudi');
    await app.press('Conferma');
    await app.see('Ciao Fabio');

    await app.follow(LINK);
    await backend.next('GetDettaglioEstesoPolizza', { status: 500, times: 3 });
    await app.press('Valigia Pronta');
    await app.press('Riprova');
    await pick(app, 'Cerca luogo', 'mazzini', 'Via Mazzini, Verona, VR, Italia');
    await app.press('Data evento -');
    await app.press(dayTitle(dayjs()));
    await app.attach('valigia.jpg');
    await app.press('Continua');
    await app.press('Modifica');
    await app.type('Descrivi la dinamica', 'Valigia persa');
    await app.press('Continua');
    await app.see('valigia.jpg');
    await app.press('Invia richiesta');
    await app.see('Grazie Fabio!');
    await expectCalls(backend, 'InvioModuloRichiesta', 1);
  },
);
