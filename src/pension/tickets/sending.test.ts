import { act } from '@testing-library/react';
import { UserModel } from '@/access/models/user';
import type { MockResponses } from '@/core/backend/testing';
import { navigateTo } from '@/core/navigation/navigator';
import { Screens } from '@/core/navigation/screens';
import { getOpenRoutes } from '@/core/navigation/testing';
import { advanceTimers } from '@/core/workers/testing';
import { startSessionLoading } from '@/requests/actions/uploads';
import * as actions from '../actions';
import type { IorpTicketModel } from '../models/ticket';
import { renderPensionScreens } from '../testing';
import { buildCreateIORPTicketParams, buildEmployeeTicketParams } from './ticketParams';

jest.useFakeTimers();

const CREATE = 'CreazioneTicketIORP';
const ATTACH = 'UploadAllegatiENotaIORP';
const LIST = 'GetListaTicketIORP';
const DETAIL = 'GetDettaglioTicketIORP';

const refused = { data: { Success: false } };
const accepted = {
  [CREATE]: { data: { Success: true, IdTicket: 'T' } },
  [ATTACH]: { data: { Success: true } },
};
const policy = { insuranceNumber: '1', iorpProduct: '04R' };
const request: actions.NewTicket = {
  type: '01',
  policy,
  typologyCode: 'A',
  requestCode: 'B',
  screens: ['OpenRequestDetail', 'OpenRequestSummary'],
};

/** Sends the ticket from its summary, which is open on top of the form. */
const send = async (ticket: actions.NewTicket, responses: MockResponses, hasSession = true) => {
  const { dispatch, requestsTo } = renderPensionScreens(
    { OpenRequestDetail: null, OpenRequestSummary: null },
    responses,
  );
  if (hasSession) dispatch(startSessionLoading('form'));
  await act(advanceTimers);
  act(() => navigateTo(Screens.openRequestDetail, policy));
  act(() => navigateTo(Screens.openRequestSummary));
  act(() => {
    dispatch(actions.startIORPOpenRequestLoadingAction(ticket));
    dispatch(actions.startIORPOpenRequestLoadingAction(ticket));
  });
  await act(advanceTimers);
  return { requestsTo, routes: getOpenRoutes() };
};

test('two quick presses open one ticket with its files, and close what it was sent from', async () => {
  const { requestsTo, routes } = await send(request, { ...accepted, [LIST]: refused });
  expect([requestsTo(CREATE).length, requestsTo(ATTACH), requestsTo(LIST)]).toEqual([
    1,
    [expect.objectContaining({ IdTicket: 'T', SessionID: 'S', Stato: 'InBozza' })],
    [expect.objectContaining({ NumeroPolizza: '1' })],
  ]);
  expect(routes).toEqual(['Home', 'Success']);
});

const { typologyCode: _, ...withoutTypology } = request;

test.each<[string, actions.NewTicket, MockResponses, boolean, number]>([
  ['that the fund rejects', request, { ...accepted, [CREATE]: refused }, true, 1],
  ['whose files fail to be sent', request, { ...accepted, [ATTACH]: refused }, true, 1],
  ['without a session for its form', request, accepted, false, 0],
  ['without a typology', withoutTypology, accepted, true, 0],
])('a request %s can be sent again', async (_name, ticket, responses, hasSession, created) => {
  const { requestsTo, routes } = await send(ticket, responses, hasSession);
  expect(requestsTo(CREATE)).toHaveLength(created);
  expect(routes).toEqual(['Home', 'OpenRequestDetail', 'OpenRequestSummary', 'Error']);
});

test('a request for information needs no files', async () => {
  const { requestsTo, routes } = await send({ ...withoutTypology, type: '02' }, accepted, false);
  expect(requestsTo(ATTACH)[0]).not.toHaveProperty('SessionID');
  expect(routes).toEqual(['Home', 'Success']);
});

const reply = async (attached: MockResponses[string]) => {
  const record = { Success: true, Note: [], Stato: 'AttesaCliente', Allegati: [] };
  const details = [{ data: record }];
  const { dispatch, getState, requestsTo } = renderPensionScreens(
    { IorpTicketDetail: null },
    { [DETAIL]: () => details.pop() ?? refused, [ATTACH]: attached, [LIST]: refused },
  );
  const ticket = { id: 'T', code: '02' } as IorpTicketModel;
  act(() => navigateTo(Screens.iorpTicketDetail, { iorpTicket: ticket, policy }));
  dispatch(actions.getIorpTicketDetailLoadingAction('screen', ticket, policy));
  await act(advanceTimers);
  act(() => {
    dispatch(actions.startIORPUpdateRequestLoadingAction('Ecco'));
    dispatch(actions.startIORPUpdateRequestLoadingAction('Ecco'));
  });
  await act(advanceTimers);
  return {
    sent: requestsTo(ATTACH),
    notes: getState().iorp.ticketDetail.data?.note,
    routes: getOpenRoutes(),
  };
};

test('a reply to the fund is sent once and shown in the chat, even if the reload fails', async () => {
  const { sent, notes, routes } = await reply({ data: { Success: true } });
  expect(sent).toEqual([expect.objectContaining({ IdTicket: 'T', Stato: 'AttesaCliente', Nota: 'Ecco' })]);
  expect(notes).toMatchObject([{ type: 'user', text: 'Ecco' }]);
  expect(routes).toEqual(['Home', 'IorpTicketDetail']);
});

test("a reply that the fund rejects shows an error, and isn't added to the notes", async () => {
  expect(await reply(refused)).toMatchObject({ notes: [], routes: ['Home', 'IorpTicketDetail', 'Error'] });
});

test("a ticket is sent with the customer's data and the contract", () => {
  const user = new UserModel({ Nome: 'Anna', Cognome: 'Bianchi', CodiceAgenzia: '120' });
  const keys = [
    { agencyId: '119', knmnv: 'other' },
    { agencyId: '120', knmnv: 'own' },
  ];
  expect(buildCreateIORPTicketParams(user.with({ knmnv: keys }), request)).toMatchObject({
    CodiceContrattoPIP: '04',
    CodiceFamigliaDocumento: 'A',
    KNMV: 'own',
    NomeCliente: 'Anna',
  });
  const company = new UserModel({ DescTipoCliente: 'Società', RagioneSociale: 'Vitali S.r.l.' });
  expect(buildCreateIORPTicketParams(company, request).CognomeCliente).toBe('Vitali S.r.l.');
  expect(
    buildEmployeeTicketParams(user, { type: '05', policy, form: { premio: 10 }, screens: [] }),
  ).toMatchObject({
    CodiceContrattoPIP: '00',
    CodiceFamigliaDocumento: '-1',
    TitoloTicket: 'Variazione premio ricorrente',
    Descrizione: '{"premio":10}',
  });
});
