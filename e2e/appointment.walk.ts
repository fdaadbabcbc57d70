/*
 * Walks through choosing a day and a time for an appointment, at the agency or by phone, up to the
 * summary and without sending anything. `openForm` opens the wanted form and returns a function
 * that picks a weekday and opens the list of times. The walks call it repeatedly, so it has to
 * remember which date the form shows.
 */
import { dayTitle, monthTitle } from '@/ui/pickers/calendar';
import type { AppPage } from './harness/appPage';
import { firstOfNextMonth, nextMonth } from './harness/nextMonth';
import { walk } from './harness/walk';

const TIME = 'Scegli la tua preferenza';

const openForm = async (app: AppPage, button: string) => {
  await app.open({ link: 'cvn://main/la_tua_agenzia' });
  await app.signIn();
  await app.press(button);
  await app.see('Nome agenzia :');

  // The date field is found by its label, which contains the current value: a dash at first, then
  // the day picked last.
  let shown = '-';
  return async (weekday: Parameters<typeof firstOfNextMonth>[0]) => {
    // Days lie in the next month, so they are in the future on whatever day the walk runs.
    const day = firstOfNextMonth(weekday);
    await app.press(`In data ${shown}`);
    // Only the first pick changes the month. Afterwards the calendar opens at the chosen day,
    // which is already in that month.
    if (shown === '-') await app.press(monthTitle(nextMonth));
    await app.press(dayTitle(day));
    shown = day.format('DD-MM-YYYY');
    // The dash means that no time is chosen: a new day must have cleared the time picked for the
    // previous one.
    await app.press(`${TIME} -`);
  };
};

walk("the appointment form offers the agency's free hours of the chosen day", async ({ app }) => {
  const pickDay = await openForm(app, 'Appuntamento in agenzia');
  await pickDay('monday');
  await app.press('Pomeriggio');
  await app.press('15:00-15:30');
  await app.see('Pomeriggio (15:00-15:30)');

  // A day without free hours shows a message instead of times, and another day can be picked after
  // closing it.
  await pickDay('thursday');
  await app.see('Nessun orario disponibile');
  await app.press('Chiudi');

  await pickDay('tuesday');
  await app.press('09:30-10:00');
  await app.press('Continua');
  await app.see('La tua richiesta');
  // Going back from the summary must keep the chosen time.
  await app.back();
  await app.see('Mattino (09:30-10:00)');
});

walk(
  'a phone appointment offers the parts of the day in which the agency is free',
  async ({ app, backend }) => {
    const pickDay = await openForm(app, 'Appuntamento telefonico');
    // Set once the form is open, so that it hits the request made for the first chosen day.
    await backend.injectFault('GetDisponibilitaAgenzia', { status: 500, times: 3 });
    await pickDay('monday');
    await app.see("Non è stato possibile reperire le disponibilità dell'Agenzia");
    await app.press('OK');
    await app.see('Si è verificato un errore. Riprova più tardi');
    await app.press('Chiudi');

    await pickDay('wednesday');
    await app.see('Pomeriggio (13:00 - 20:00)');
    await app.press('Chiudi');
    // Monday failed before. Picking it again must ask the backend anew instead of keeping the
    // failure.
    await pickDay('monday');
    await app.press('Mattino (08:00 - 13:00)');
    await app.press('Continua');
    await app.see('La tua richiesta');
  },
);
