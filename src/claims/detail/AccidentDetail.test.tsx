import { fireEvent, render, screen } from '@testing-library/react';
import { mockStore } from '@/core/testing';
import * as links from '@/platform/lifecycle/links';
import { logEvent } from '@/platform/thirdParty/analytics';
import { AccidentModel } from '@/policies/model/claims/accident';
import { AccidentDetailModel, type AccidentDetailRecord } from '@/policies/model/claims/accidentDetail';
import { AccidentDetail } from './AccidentDetail';

jest.mock('@/platform/thirdParty/analytics');
jest.mock('@/platform/lifecycle/links');

const keys = { ChiaveSinistro: 'S1', ChiavePolizza: 'P1' };
const record: AccidentDetailRecord = {
  ...keys,
  NumeroSinistro: '1.2026.38',
  StoricoStati: ['APERTO'],
  Incarichi: [
    {
      DescrizioneWebStatoIncarico: 'Aperto',
      EmailIncaricato: 'franco@example.it',
      TelefonoIncaricato: '02 555',
    },
  ],
  CodiceCLD: '12',
};

const openClaim = (detail?: AccidentDetailRecord, loaded?: AccidentDetailRecord) => {
  const accident = new AccidentModel(
    { ...keys, EsitoSinistro: 'CHIUSO' },
    detail && new AccidentDetailModel(detail),
  );
  const { actions, wrapper } = mockStore({
    insurances: { accidentDetail: loaded && new AccidentDetailModel(loaded) },
  });
  const view = render(<AccidentDetail route={{ key: 'claim', params: { accident } }} />, { wrapper });
  return { actions, ...view };
};

const hasHistory = () => screen.queryByText('Apertura sinistro') !== null;

test('a claim without details loads them, and never shows those of another claim', () => {
  const { actions, unmount } = openClaim(undefined, { ...record, ChiaveSinistro: 'S2' });
  expect(hasHistory()).toBe(false);
  expect(actions).toMatchObject([{ type: 'GET_ACCIDENT_DETAIL_LOADING', apiParams: { params: keys } }]);
  unmount();
  expect(actions.slice(1)).toEqual([{ type: 'ACCIDENT_DETAIL_CANCEL', payload: 'S1' }]);
  expect(jest.mocked(logEvent).mock.calls).toEqual([['show_medallia_accident_detail']]);

  openClaim(undefined, record);
  expect(hasHistory()).toBe(true);
});

test('the expert of an open claim can be called or emailed; an incomplete settlement centre is not shown', () => {
  jest.mocked(links.open).mockResolvedValue(undefined);
  const { actions } = openClaim(record);
  expect(hasHistory()).toBe(true);
  expect(actions).toEqual([]);
  expect(screen.getByText('1.2026.38')).toBeTruthy();
  expect(screen.queryByText('CLD')).toBeNull();
  fireEvent.click(screen.getByRole('button', { name: 'Telefono perito 02 555' }));
  fireEvent.click(screen.getByRole('button', { name: 'Email perito franco@example.it' }));
  expect(jest.mocked(links.open).mock.calls).toEqual([['tel:02555'], ['mailto:franco@example.it']]);
});

test('a claim without events shows no empty box', () => {
  const { container } = openClaim({ ...record, StoricoStati: [], Incarichi: [] });
  expect(screen.getByText('1.2026.38')).toBeTruthy();
  expect(container.querySelector('div:empty')).toBeNull();
});
