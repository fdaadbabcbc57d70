import dayjs from 'dayjs';
import { dayTitle } from '@/ui/pickers/calendar';
import { pick } from './harness/pick';
import { walk } from './harness/walk';

const VERONA = 'Via Mazzini, Verona, VR, Italia';

walk(
  'an accident of the own car is told, abroad in free words, and back in Italy as before',
  async ({ app }) => {
    await app.open({ link: 'cvn://main/apri_sinistro' });
    await app.signIn('fabio.testa@example.it');
    await app.press('Guida Serena');
    await app.press('Solo il mio veicolo');
    await app.press('Continua');
    await app.press('Kasko');
    await app.press('Continua');

    await pick(app, 'Cerca luogo', 'nizza', 'Rue de France, Nizza, Francia');
    await app.press('Data evento -');
    await app.press(dayTitle(dayjs()));
    await app.press('Nessuna autorità');
    await app.press('Carabinieri');
    await app.type('Descrivi la dinamica', 'Ho urtato un palo');
    await app.attach('palo.jpg');
    await app.back();

    await pick(app, 'Cerca luogo', 'mazzini', VERONA, 'Rue de France, Nizza, Francia');
    await app.see('palo.jpg');
    await app.type('Inserisci il tuo numero di telefono', '3355550120');
    await app.press('Continua');
    await app.see('Scegli la carrozzeria');
  },
);
