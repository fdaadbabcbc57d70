import { respondAfter } from '@/core/backend/testing';
import { act } from '@testing-library/react';
import { navigateAfterLoading } from '@/core/navigation/loadingModal';
import { navigateBack, navigateTo } from '@/core/navigation/navigator';
import { Screens } from '@/core/navigation/screens';
import { getOpenRoutes } from '@/core/navigation/testing';
import { advanceTimers } from '@/core/workers/testing';
import * as actions from '../actions';
import type { IorpTicketModel } from '../models/ticket';
import { renderPensionScreens } from '../testing';

jest.useFakeTimers();

const policy = { insuranceNumber: '1', iorpProduct: '04R' };
const ticket = { id: 'T', code: '01' } as IorpTicketModel;
const records = (...ids: string[]) => ({
  data: { Success: true, Tickets: { IORPTicket: ids.map((IdTicket) => ({ IdTicket, AperturaTicket: '' })) } },
});

test("the latest load of a policy's tickets wins, and other policies aren't affected", async () => {
  const responses = [
    respondAfter(900, records('old')),
    respondAfter(500, records('other')),
    respondAfter(100, records('new')),
  ];
  const { dispatch, getState } = renderPensionScreens({}, { GetListaTicketIORP: () => responses.shift()! });
  ['1', '2', '1'].forEach((number) => dispatch(actions.getIorpTicketsLoadingAction(number)));
  await act(advanceTimers);
  expect(getState().iorp.tickets).toMatchObject({
    1: { loading: false, data: [{ id: 'new' }] },
    2: { loading: false, data: [{ id: 'other' }] },
  });
});

test.each([
  [Screens.openRequestDetail, ['Home', 'OpenRequestDetail', 'Error']],
  [undefined, ['Home', 'OpenRequestDetail']],
])(
  'forms that fail to load show an error only on the screen that needs them: %s',
  async (asker, expected) => {
    const refused = { data: { Success: false } };
    const { dispatch, getState } = renderPensionScreens(
      { OpenRequestDetail: null },
      { GetAlberoDocumentiIORP: refused },
    );
    act(() => navigateTo(Screens.openRequestDetail, policy));
    dispatch(actions.getIorpDocumentsLoadingAction('04R', { originScreen: asker }));
    await act(advanceTimers);
    expect(getOpenRoutes()).toEqual(expected);
    expect(getState().iorp.documents).toMatchObject({ '04R': { loading: false, error: true } });
  },
);

const detail = { Success: true, Note: [], Stato: 'AttesaCliente', Allegati: [] };

test('a ticket that fails to load closes with an error, but stays open if only a reload fails', async () => {
  const reply = { data: detail as object };
  const { dispatch, getState, requestsTo } = renderPensionScreens(
    { IorpTicketDetail: null },
    { GetDettaglioTicketIORP: reply },
  );
  const load = async () => {
    dispatch(actions.getIorpTicketDetailLoadingAction('screen', ticket, policy));
    await act(advanceTimers);
  };
  act(() => navigateTo(Screens.iorpTicketDetail, { iorpTicket: ticket, policy }));
  await load();
  expect(requestsTo('GetAlberoDocumentiIORP')[0]).toMatchObject({ CodiceContrattoPIP: '04R' });

  reply.data = { Success: false };
  await load();
  expect(getOpenRoutes()).toEqual(['Home', 'IorpTicketDetail']);
  expect(getState().iorp.ticketDetail.data).toMatchObject({ state: 'AttesaCliente' });

  dispatch(actions.resetIorpStateAction('ticketDetail', 'screen'));
  await load();
  expect(getOpenRoutes()).toEqual(['Home', 'Error']);
});

test.each([
  [false, ['Home', 'IorpTicketDetailDocumentsOverview', 'AssetReader']],
  [true, ['Home']],
])(
  'an attachment is stored, and opens unless a link was followed meanwhile: %s',
  async (isLedAway, expected) => {
    const file = { Success: true, FileContent: 'Zg==', MimeType: 'image/png', FileName: 'foto.png' };
    const { dispatch, getState } = renderPensionScreens(
      { IorpTicketDetailDocumentsOverview: null, AssetReader: null },
      {
        GetDettaglioTicketIORP: {
          data: { ...detail, Allegati: [{ IdAllegato: 'a', NomeFile: 'foto.png' }] },
        },
        GetAllegato: () => {
          if (isLedAway) navigateAfterLoading(() => navigateBack());
          return { data: file };
        },
      },
    );
    act(() => navigateTo(Screens.iorpTicketDetailDocumentsOverview));
    dispatch(actions.getIorpTicketDetailLoadingAction('screen', ticket, policy));
    await act(advanceTimers);
    act(() => void dispatch(actions.getIorpTicketDetailAttachmentLoadingAction('a')));
    await act(advanceTimers);
    expect(getOpenRoutes()).toEqual(expected);
    expect(getState().iorp.ticketDetail.data?.uploadedDocuments).toMatchObject([{ id: 'a', base64: 'Zg==' }]);
  },
);
