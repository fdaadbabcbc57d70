/*
 * Runs the form engine from typing to sending, on a small form with a price, a message and two
 * optional upload fields. `formOf` builds the screen, `renderChangeForm` mounts it with a mocked
 * backend, and the tests then compare the recorded requests and the open routes. One test renders
 * the time field on its own. The clock is fake, so timers must be advanced and the time of day can
 * be set.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import { AxiosError } from 'axios';
import { respondAfter } from '@/core/backend/testing';
import type { RouteProps } from '@/core/navigation/routeParams';
import { getOpenRoutes } from '@/core/navigation/testing';
import { advanceTimers } from '@/core/workers/testing';
import { attach, canPress, renderChangeForm, press } from '../testing';
import type { ChangeRequest } from '../summary/changeRequest';
import { ChangeFormPage } from './ChangeFormPage';
import { DateTimePickerField } from './DateTimePickerField';
import { errorTexts, type FieldInputType, isValid } from './fields';
import { useChangeForm } from './useChangeForm';

jest.mock('@/platform/files/files');
jest.mock('@/platform/files/pickers');
jest.useFakeTimers();

/**
 * Shared by the whole module and not reset here, so a second test that uses it would also see the
 * earlier calls.
 */
const picked = jest.fn();

const toAgency: ChangeRequest = {
  type: 'default',
  requestType: 'other_request',
  employeeRequestType: 'cancellation',
};

/**
 * Returns a component, because the tests pass it on as a screen. The upload fields stay in the
 * list and are hidden when the form takes no files, which keeps the index of each field stable and
 * makes their `isRequired` ineffective.
 */
const formOf = (request: ChangeRequest, takesFiles = false, areFilesRequired = true) =>
  function Form({ route }: RouteProps<'Cancellation'>) {
    // `code` has no input. It stands in the summary with an empty answer, so that the tests can
    // show that such answers are left out.
    const form = useChangeForm<'amount' | 'code' | 'message', 'module' | 'identity'>();
    const { amount, message } = form.values;
    return (
      <ChangeFormPage
        fields={[
          { fieldType: 'inputField', id: 'amount', title: 'Importo', type: 'PRICE', isRequired: true },
          { fieldType: 'inputField', id: 'message', title: 'Messaggio', multiline: true },
          ...(['module', 'identity'] as const).map((id) => ({
            fieldType: 'uploadAttachments' as const,
            id,
            title: id,
            isRequired: areFilesRequired,
            isHidden: !takesFiles,
          })),
        ]}
        form={form}
        humanFriendlyForm={{
          amount: ['Importo del versamento', amount],
          code: ['Codice', ''],
          message: ['Messaggio', message],
        }}
        request={request}
        route={route}
        title="Modifica"
      />
    );
  };

/**
 * Changes the text without blurring the input, so validation on blur hasn't run afterwards.
 */
const type = (field: string, value: string) =>
  fireEvent.change(screen.getByRole('textbox', { name: field }), { target: { value } });

/**
 * Goes through the form and its summary. "Invia richiesta" is pressed twice in a row, the first
 * time without waiting, so the tests that expect a single request also cover a double press.
 */
const fillIn = async () => {
  type('Importo', '1234.50');
  type('Messaggio', 'Grazie,\nAnna');
  await press('Conferma');
  fireEvent.click(screen.getByText('Invia richiesta'));
  await press('Invia richiesta');
};

test('a request is sent to the agency once, in one line, and closes its form', async () => {
  const { requestsTo } = await renderChangeForm('Cancellation', formOf(toAgency));
  await fillIn();
  // The line break of the message has become a space, the labels are joined into single words, and
  // the empty `code` is absent.
  expect(requestsTo('InvioModuloRichiesta')).toEqual([
    expect.objectContaining({
      TipoRichiesta: 'ALTRE_RICHIESTE',
      Messaggio: ' ImportoDelVersamento: 1234.50 | Messaggio: Grazie, Anna |',
      NumeroPolizza: '259/1',
    }),
  ]);
  // Neither the form nor its summary is left among the open routes, so going back can't reach
  // them.
  expect(getOpenRoutes()).toEqual(['Home', 'SentRequest']);
});

test('a ticket keeps line breaks', async () => {
  const { requestsTo } = await renderChangeForm(
    'Cancellation',
    formOf({ type: 'quarvo', quarvoRequestType: '05' }),
  );
  await fillIn();
  // The description is JSON, so the line break survives as an escape sequence inside the string
  // instead of being replaced by a space.
  expect(requestsTo('CreazioneTicketIORP')).toEqual([
    expect.objectContaining({
      CodiceTipologiaTicket: '05',
      Descrizione: '{"ImportoDelVersamento":"1234.50","Messaggio":"Grazie,\\nAnna"}',
      NumeroPolizza: '259/1',
    }),
  ]);
  expect(getOpenRoutes()).toEqual(['Home', 'Success']);
});

// Uses '?' as a text that each type with an error must refuse, and that each type without one must
// accept. IBAN has an error, so `isValid` has to be false; TEXT has none, so it has to be true.
test.each(Object.entries(errorTexts))('an input of type %s has an error for invalid texts', (type, text) => {
  expect(text === undefined).toBe(isValid({ type: type as FieldInputType }, '?'));
});

test('"Conferma" validates the focused input', async () => {
  await renderChangeForm('Cancellation', formOf(toAgency));
  // One decimal is invalid for a price, but the input hasn't been blurred and the button is still
  // enabled. Pressing it runs the check, which keeps the form open and disables the button.
  type('Importo', '12.3');
  await press('Conferma');
  expect([getOpenRoutes(), canPress('Conferma')]).toEqual([['Home', 'Cancellation'], false]);

  // A valid text enables the button again while typing, without a blur.
  type('Importo', '12.30');
  await press('Conferma');
  expect(getOpenRoutes()).toEqual(['Home', 'Cancellation', 'RequestSummary']);
});

test('pressing the backdrop of the exit modal changes nothing', async () => {
  await renderChangeForm('Cancellation', formOf(toAgency));
  fireEvent.click(screen.getByRole('button', { name: 'Chiudi' }));
  fireEvent.click(screen.getByTestId('beside'));
  await act(advanceTimers);
  expect(screen.getByText('Elimina modifica')).toBeTruthy();
});

test('past times of today can’t be picked', async () => {
  // Months count from zero, so this is 5 March, the same day as the `day` of the field. The stored
  // "08:00" has already passed, which is why the wheel starts at 10:30.
  jest.setSystemTime(new Date(2026, 2, 5, 10, 30));
  render(<DateTimePickerField day="05/03/2026" id="hour" onChangeValue={picked} value="08:00" />);
  await press("Seleziona un'ora");
  const wheel = screen.getByLabelText<HTMLInputElement>('Ora');
  expect(wheel.value).toBe('10:30');
  const confirmAt = (value: string) => {
    fireEvent.change(wheel, { target: { value } });
    return canPress('Conferma');
  };
  // Ten minutes pass while the picker is open. The minimum stays at 10:30, so that time can still
  // be confirmed, while 10:29 and an empty time can't.
  jest.setSystemTime(new Date(2026, 2, 5, 10, 40));
  expect(['10:29', '', '10:30'].map(confirmAt)).toEqual([false, false, true]);
  await press('Conferma');
  expect(picked.mock.calls).toEqual([['hour', '10:30']]);
});

test('one document can serve two fields and is removed from both; another with the same name stays separate', async () => {
  const { requestsTo } = await renderChangeForm('Cancellation', formOf(toAgency, true));
  type('Importo', '5');
  const canConfirmWith = async (place: string, size?: number) => {
    await attach(place, 'carta.jpg', size);
    return canPress('Conferma');
  };
  // The first file leaves `identity` empty, so the form stays blocked. Picking the same document
  // there fills the second field without another upload.
  expect([await canConfirmWith('module'), await canConfirmWith('identity')]).toEqual([false, true]);
  expect(requestsTo('UploadFile')).toHaveLength(1);

  // Index 1 is the button in the second field. Deleting there must clear the first field as well.
  fireEvent.click(screen.getAllByRole('button', { name: 'Elimina carta.jpg' })[1]);
  await press('Importo');
  expect([screen.queryByText('carta.jpg'), canPress('Conferma')]).toEqual([null, false]);

  // The size makes the second document a different one despite its name, so it is uploaded
  // separately as "carta (2).jpg". With the upload before the deletion, that makes three.
  expect([await canConfirmWith('module'), await canConfirmWith('identity', 5)]).toEqual([false, true]);
  expect(requestsTo('UploadFile').map(({ FileName }) => FileName)).toEqual([
    'carta.jpg',
    'carta.jpg',
    'carta (2).jpg',
  ]);
});

test('a file that fails to upload blocks the form, until it is picked again', async () => {
  // Kept in a variable because the status is changed later, between two uploads of the same test.
  const responses = { UploadFile: { status: 500, data: { Id: '7' } } };
  await renderChangeForm('Cancellation', formOf(toAgency, true), { responses });
  type('Importo', '5');
  await attach('module');
  await attach('identity');
  expect([screen.getAllByText('carta.jpg').length, canPress('Conferma')]).toEqual([2, false]);
  responses.UploadFile.status = 200;
  // Picking the file again in one field is enough: the other shows the same document, so there are
  // still two entries and both count as uploaded.
  await attach('module');
  expect([screen.getAllByText('carta.jpg').length, canPress('Conferma')]).toEqual([2, true]);
});

test('a photo taken without a connection is sent once the phone has one, and the summary waits for it', async () => {
  let isOnline = false;
  // Fails like a lost connection while offline. Online it takes two seconds, which leaves time to
  // see the summary wait.
  const UploadFile = () =>
    isOnline ? respondAfter(2000, { data: { Id: '7' } }) : Promise.reject(new AxiosError('Network Error'));
  const { requestsTo } = await renderChangeForm('Cancellation', formOf(toAgency, true, false), {
    responses: { UploadFile },
  });
  type('Importo', '5');
  await attach('module');
  await press('Conferma');
  // The number of attempts made offline doesn't matter, so they are counted here and subtracted at
  // the end. The file doesn't block sending at this point.
  const attempts = requestsTo('UploadFile').length;
  expect(canPress('Invia richiesta')).toBe(true);

  isOnline = true;
  // The browser's `online` event starts the upload again. The button is disabled while it runs,
  // and exactly one more attempt is made.
  await act(async () => window.dispatchEvent(new Event('online')));
  expect(canPress('Invia richiesta')).toBe(false);
  await act(advanceTimers);
  expect([canPress('Invia richiesta'), requestsTo('UploadFile').length - attempts]).toEqual([true, 1]);
});
