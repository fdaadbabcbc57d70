import { act, fireEvent, screen } from '@testing-library/react';
import type { MockResponses } from '@/core/backend/testing';
import { navigateAfterLoading } from '@/core/navigation/loadingModal';
import { navigateTo } from '@/core/navigation/navigator';
import { Screens } from '@/core/navigation/screens';
import { closesUnsavedForm } from '@/core/navigation/unsavedForms';
import { advanceTimers } from '@/core/workers/testing';
import * as files from '@/platform/files/files';
import * as pickers from '@/platform/files/pickers';
import type { IorpTicketModel, TicketState } from '../models/ticket';
import { renderPensionScreens } from '../testing';
import { IorpTicketDetail } from './IorpTicketDetail';

jest.useFakeTimers();
jest.mock('@/platform/files/files');
jest.mock('@/platform/files/pickers');

const REPLY = 'UploadAllegatiENotaIORP';

type Note = [author: 'Direzione' | 'Cliente', text: string];
const question: Note = ['Direzione', 'Ci serve la firma.'];
const reply: Note = ['Cliente', 'Eccola'];

const openTicket = async (
  notes: Note[],
  currentState: TicketState = 'pending',
  responses: MockResponses = {},
) => {
  const Note = notes.map(([TipoNota, Testo]) => ({ Data: '2026-01-02T00:00:00', Testo, TipoNota }));
  /** The detail loads only once: a reply counts as sent, even if the reload after it fails. */
  const loads = [{ Success: true, Note, Stato: 'AttesaCliente', Allegati: [] }];
  const pension = renderPensionScreens(
    { IorpTicketDetail },
    {
      GetDettaglioTicketIORP: () => ({ data: loads.pop() ?? { Success: false } }),
      [REPLY]: { data: { Success: true } },
      ...responses,
    },
  );
  const iorpTicket = { id: 'T', name: 'Cambio', currentState } as IorpTicketModel;
  act(() => navigateTo(Screens.iorpTicketDetail, { iorpTicket, policy: { insuranceNumber: '1' } }));
  await act(advanceTimers);
  return pension;
};

const pressButton = async (name: string) => {
  fireEvent.click(screen.getAllByRole('button', { name }).at(-1)!);
  await act(advanceTimers);
};

const maySend = () => screen.getByRole('button', { name: 'Invia' }).getAttribute('aria-disabled') !== 'true';

test.each<[TicketState, Note[], boolean]>([
  ['pending', [question, reply], true],
  ['pending', [reply, question], false],
  ['pending', [], false],
  ['open', [question], false],
  ['close', [question], false],
])(
  'the customer can reply to a ticket in the state "%s" with the notes %j: %s',
  async (state, notes, expected) => {
    await openTicket(notes, state);
    expect(screen.queryByRole('textbox') !== null).toBe(expected);
    expect(screen.queryByText(/^Non ci sono ancora messaggi/) !== null).toBe(notes.length === 0);
  },
);

test("the fund's notes are rendered without scripts, the customer's as plain text", async () => {
  await openTicket([
    ['Cliente', 'Costa <b>100</b> &euro;'],
    [
      'Direzione',
      '&lt;script&gt;alert(1)&lt;/script&gt;&lt;p&gt;Manca la &lt;b&gt;firma&lt;/b&gt;&lt;/p&gt;',
    ],
  ]);
  expect(screen.getByText('Costa <b>100</b> &euro;')).toBeTruthy();
  expect(screen.getByText('firma').parentElement!.textContent).toBe('Manca la firma');
  expect(screen.queryByText(/alert/)).toBeNull();
});

const failed = /^Si è verificato un errore durante il caricamento/;

test('a reply needs a text or an uploaded file, and returns the ticket to the fund', async () => {
  const pick = { uri: '/cache/1.pdf', name: 'firma.pdf', type: 'application/pdf', size: 1 };
  jest.mocked(pickers.browseFiles).mockResolvedValue([pick]);
  jest.mocked(files.readBase64).mockResolvedValue('Zg==');
  const uploads = [{ data: {} }, { data: { Id: '77' } }];
  const taken = { IdTicket: 'T', TitoloTicket: 'Cambio', AperturaTicket: '', Stato: 'AttesaLavorazione' };
  const { requestsTo } = await openTicket([question], 'pending', {
    UploadFile: () => uploads.shift()!,
    RemoveFile: {},
    GetListaTicketIORP: { data: { Success: true, Tickets: { IORPTicket: [taken] } } },
  });
  const attach = async () => {
    await pressButton('Aggiungi allegato');
    await pressButton('Sfoglia');
  };

  await attach();
  expect(maySend()).toBe(false);
  expect(closesUnsavedForm(Screens.home)).toBe(true);
  expect(screen.queryByText(failed)).toBeTruthy();
  await pressButton('Documenti caricati');
  await pressButton('Elimina firma.pdf');
  expect(screen.queryByText('firma.pdf')).toBeNull();
  expect(screen.queryByText(failed)).toBeNull();

  await attach();
  expect(screen.queryByText('firma.pdf')).toBeNull();
  await pressButton('Invia');
  expect(requestsTo(REPLY)).toMatchObject([{ SessionID: 'S', Nota: 'Nessuna descrizione inserita' }]);
  expect(screen.queryByRole('textbox')).toBeNull();
  expect(screen.getByText('Richiesta aperta')).toBeTruthy();
});

test('a link asks before it discards a reply, but not once the reply was accepted', async () => {
  const asked: boolean[] = [];
  const wouldAsk = () => closesUnsavedForm(Screens.home);
  const responses = [{ data: { Success: false } }, { data: { Success: true } }];
  await openTicket([question], 'pending', {
    [REPLY]: () => {
      navigateAfterLoading(() => asked.push(wouldAsk()));
      return responses.shift()!;
    },
  });
  const type = (value: string) => fireEvent.change(screen.getByRole('textbox'), { target: { value } });
  expect(wouldAsk()).toBe(false);
  type('Eccola');
  expect(wouldAsk()).toBe(true);
  type('');
  expect(wouldAsk()).toBe(false);

  type('Eccola');
  await pressButton('Invia');
  await pressButton('Ho capito');
  expect(wouldAsk()).toBe(true);
  await pressButton('Invia');
  // A rejected reply drops the link that waited for it.
  expect(asked).toEqual([false]);
});
