import { act, fireEvent, screen } from '@testing-library/react';
import { navigateBack, navigateTo } from '@/core/navigation/navigator';
import { Screens } from '@/core/navigation/screens';
import { advanceTimers } from '@/core/workers/testing';
import { getIorpTicketsLoadingAction } from '../actions';
import { renderPensionScreens, press } from '../testing';
import { IorpTicketsArchive } from './IorpTicketsArchive';

jest.useFakeTimers();

const ticket = (TitoloTicket: string, CodiceTipologiaTicket: string, Stato: string) => ({
  IdTicket: `N${CodiceTipologiaTicket}`,
  TitoloTicket,
  CodiceTipologiaTicket,
  Stato,
  AperturaTicket: '',
});
const tickets = [ticket('Anticipo', '01', 'InBozza'), ticket('Protesta', '03', 'Chiuso')];
const refused = { data: { Success: false } };
const list = () => ({ data: { Success: true, Tickets: { IORPTicket: tickets } } });

test('missing tickets are loaded once, and the previous ones stay if a reload fails', async () => {
  const responses: object[] = [refused, refused, list(), refused, list(), refused, list()];
  const { dispatch, requestsTo } = renderPensionScreens(
    { IorpTicketsArchive, IorpTicketDetail: null },
    { GetListaTicketIORP: () => responses.shift()! },
  );
  const load = async () => {
    act(() => void dispatch(getIorpTicketsLoadingAction('1')));
    await act(advanceTimers);
  };
  const choose = async (field: RegExp, option: string) => {
    fireEvent.click(screen.getByRole('combobox', { name: field }));
    await press(option);
  };
  await load();
  act(() => navigateTo(Screens.iorpTicketsArchive, { insuranceNumber: '1', type: 'iorp' }));
  await act(advanceTimers);
  expect(requestsTo('GetListaTicketIORP')).toHaveLength(2);

  await press('Riprova');
  await choose(/^Seleziona tipologia/, 'Reclami');
  await load();
  expect(screen.queryByText('Anticipo')).toBeNull();
  expect(screen.getAllByText('Nessuna richiesta presente')).toHaveLength(2);
  await choose(/^Seleziona stato/, 'Aperte');
  expect(screen.queryByText('Protesta')).toBeNull();

  await load();
  expect(screen.getByText('Anticipo')).toBeTruthy();
  expect(screen.getByText('Protesta')).toBeTruthy();

  // Opens a ticket and returns, as after a reply: the list has to load again.
  await press('Anticipo');
  await load();
  act(() => navigateBack());
  await act(advanceTimers);
  expect(requestsTo('GetListaTicketIORP')).toHaveLength(7);
});
