/*
 * Answers the questionnaire on whether a pension suits the customer and checks the score and the
 * advice that follow. `answer` leads from the list of pensions to the result; the walks then
 * continue from there, one to the PDF and a quote, the other back to change an answer.
 */
import type { AppPage } from './harness/appPage';
import { openPensions } from './harness/openPensions';
import { openPolicy } from './harness/openPolicy';
import { walk } from './harness/walk';

const PRINT = 'Scarica il tuo questionario in pdf';

/** Opens a pension from the list, closes the questionnaire's reminder, and gives these answers. */
const answer = async (app: AppPage, pension: string, ...answers: string[]) => {
  await openPolicy(app, pension);
  // The reminder must be open before going back, or "back" would leave the pension instead.
  await app.see(/^Vuoi valutare la coerenza/);
  await app.back();
  await app.press('Rispondi alle domande');
  // Answers have to come in the order of the questions, as each is confirmed before the next is
  // pressed.
  for (const text of answers) {
    await app.press(text);
    await app.press('Continua');
  }
};

walk(
  "a pension that doesn't match the questionnaire offers its PDF and a quote",
  async ({ app, backend }) => {
    await openPensions({ app, backend });
    await answer(
      app,
      'Fondo Aperto',
      'Non so/non rispondo',
      '2 anni',
      'Non sono disposto a tollerare oscillazioni',
    );
    await app.see('3 punti');
    await app.press(
      'Il tuo piano attuale Linea Bilanciata Etica non corrisponde con il profilo ottenuto con il questionario',
    );
    await app.see('Ripartizione attuale');
    await backend.injectFault('SalvaQuestionarioIORP', { body: { Success: false } });
    await app.press(PRINT);
    await app.press('Ho capito');
    await app.press(PRINT);
    await app.press('Chiudi');

    await app.press('Gestisci la tua polizza');
    // Listening starts before the press and is awaited after it; a page that opens quickly would
    // otherwise be missed.
    const opened = app.page.context().waitForEvent('page', (page) => page.url().includes('quotationInfo='));
    await app.press('Fai un preventivo');
    await opened;
  },
);

walk(
  'a pension with several funds matches any answers, and answers can be changed',
  async ({ app, backend }) => {
    await openPensions({ app, backend }, 'lusenta');
    await answer(
      app,
      'Pensione Due Linee',
      'Risparmio medio annuo oltre 5.000 Euro',
      'Oltre 20 anni',
      'Sono disposto a tollerare oscillazioni',
    );
    await app.see('12 punti');
    await app.see(/rientrano nei prodotti Life Cycle$/);
    // Goes back to the last question only. The other two answers stay, and the new one lowers the
    // score from 12 to 10.
    await app.back();
    await app.press('Non sono disposto a tollerare oscillazioni');
    await app.press('Continua');
    await app.see('10 punti');
  },
);
