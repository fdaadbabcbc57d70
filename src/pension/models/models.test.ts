import { findBlankForm, readDocuments } from './documents';
import type { TicketRecord } from './records';
import { readTicket, sortTicketsByNewest } from './ticket';
import { readTicketDetail } from './ticketDetail';

const form = { Tag: 'Anticipo', TagCode: '11', DownloadUrl: 'https://fondo.it/a b%20c.pdf?x=1' };
const treeOf = (...nodes: object[]) => ({ Children: { IORPNodoAlbero: nodes as never } });

test('forms are grouped by typology, but not for employees', () => {
  const read = { title: 'Anticipo', code: '11', documentDownloadURL: 'https://fondo.it/a%20b%2520c.pdf?x=1' };
  const typology = { Tag: 'Somme', TagCode: '1', ...treeOf(form) };
  const { typologiesAndRequests } = readDocuments(treeOf(typology));
  expect(typologiesAndRequests).toEqual([{ title: 'Somme', code: '1', requests: [read] }]);
  expect(findBlankForm(typologiesAndRequests, { typologyCode: '1', requestCode: '11' })).toEqual(read);
  expect(findBlankForm(typologiesAndRequests, { typologyCode: '2', requestCode: '11' })).toBeUndefined();
  expect(readDocuments(treeOf(form), true).employeeRequests).toEqual([read]);
});

test('a typology without forms, or a form without a URL, is skipped alone', () => {
  jest.spyOn(console, 'warn').mockImplementation();
  const lost = { ...form, DownloadUrl: undefined };
  const tree = treeOf({ Tag: 'Somme', TagCode: '1' }, { Tag: 'Altro', TagCode: '2', ...treeOf(lost, form) });
  const { typologiesAndRequests } = readDocuments(tree);
  expect(typologiesAndRequests).toMatchObject([{ title: 'Altro', requests: [{ title: 'Anticipo' }] }]);
  expect(readDocuments(treeOf(lost, form), true).employeeRequests).toHaveLength(1);
});

const ticket = (AperturaTicket: string | null, Stato = '') =>
  readTicket({ AperturaTicket, Stato } as TicketRecord);

test.each([
  ['AttesaLavorazione', 'open'],
  ['InBozza', 'open'],
  ['Chiuso', 'close'],
  ['AttesaCliente', 'pending'],
  ['', 'pending'],
])('a ticket in "%s" is %s', (state, expected) => {
  expect(ticket('2024-01-12T00:00:00', state).currentState).toBe(expected);
});

test('tickets are sorted newest first, those without a date last', () => {
  const tickets = [
    null,
    '2024-01-12T08:00:00',
    '2024-03-05T00:00:00',
    '2023-11-20T00:00:00',
    '2024-01-12T09:00:00',
  ];
  expect(
    sortTicketsByNewest(tickets.map((date) => ticket(date))).map(({ openingDate }) => openingDate),
  ).toEqual(['05/03/2024', '12/01/2024', '12/01/2024', '20/11/2023', '-']);
});

const detail = { Note: [], Stato: 'Chiuso', Allegati: [] };

test('notes are sorted oldest first', () => {
  const Note = [
    { Data: '2024-03-05T10:00:00', Testo: 'Ecco', TipoNota: 'Cliente' },
    { Data: '2024-03-04T10:00:00', Testo: '<p>Manca un foglio</p>', TipoNota: 'Direzione' },
  ];
  expect(readTicketDetail({ ...detail, Note }, { code: '01' }).note).toEqual([
    { date: '04/03/2024', text: '<p>Manca un foglio</p>', type: 'other' },
    { date: '05/03/2024', text: 'Ecco', type: 'user' },
  ]);
});

test.each([
  ['04', '{"Premio":100,"Rata":"Mensile"}', 'Premio: 100\nRata: Mensile'],
  ['05', 'In parole', 'In parole'],
  ['02', 'Con {parentesi}', 'Con {parentesi}'],
])('a ticket with the code %s shows the description %s as text', (code, Descrizione, expected) => {
  expect(readTicketDetail({ ...detail, Descrizione }, { code }).description).toBe(expected);
});
