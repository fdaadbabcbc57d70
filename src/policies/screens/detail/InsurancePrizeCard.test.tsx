import { fireEvent, render, screen } from '@testing-library/react';
import { idle } from '@/core/loadState';
import { mockNavigator } from '@/core/navigation/testing';
import { mockStore } from '@/core/testing';
import { InsuranceButtonModel } from '@/policies/model/cards/insuranceButton';
import type { InsuranceDetailModel } from '@/policies/model/detail/insuranceDetail';
import { insurancesInitialState } from '@/policies/model/state';
import * as buttonTypes from '@/policies/model/vocabulary/buttonTypes';
import { InsurancePrizeCard } from './InsurancePrizeCard';

const { BTT_NULL, BTT_PAGA_RATA, BTT_RINNOVO, BTT_RINNOVO_MEF } = buttonTypes;

const policy = {
  key: 'K',
  isActive: true,
  annualPrize: '486,50',
  prizeLabel: '486,50 €',
  titlePrize: 'Ultimo premio pagato',
  cardList: [],
} as unknown as InsuranceDetailModel;

const renderCard = (Tipo: string, lastUpdateContract?: string) => {
  const button = new InsuranceButtonModel({
    ChiavePolizza: 'K',
    Tipo,
    InfoAddizionali: [{ Chiave: 'importoTotaleTitolo', Valore: '80,5' }],
  });
  const insurances = {
    ...insurancesInitialState,
    buttons: { ...idle, data: { K: button } },
    insurance: { ...insurancesInitialState.insurance, key: 'K', detail: { ...idle, data: policy } },
  };
  const { actions, wrapper } = mockStore({ insurances, auth: { user: {} } });
  const tour = { isTutorial: false } as never;
  render(<InsurancePrizeCard policy={{ ...policy, lastUpdateContract }} tour={tour} />, { wrapper });
  return actions;
};

test.each([
  [BTT_RINNOVO, 'Scopri rinnovo', 'DiscoverRenewal', ['POST_ENCRYPT_LOADING', 'SET_ADDITIONAL_INFO_LOADING']],
  [BTT_RINNOVO_MEF, 'Scopri rinnovo', 'DiscoverRenewal', ['SET_ADDITIONAL_INFO_LOADING']],
  [BTT_PAGA_RATA, 'Paga la Rata', 'Installment', ['SET_ADDITIONAL_INFO_LOADING']],
])('%s opens its screen, and only a renewal is tracked', (type, name, route, expected) => {
  const { screens } = mockNavigator();
  const actions = renderCard(type);
  fireEvent.click(screen.getByText(name));
  expect(screens.map((opened) => opened.name)).toEqual([route]);
  expect(actions.map((action) => action.type)).toEqual(expected);
});

test("an action without a title isn't shown, and the update date is read in both formats", () => {
  renderCard(BTT_NULL, '2026-05-04T00:00:00');
  renderCard(BTT_NULL, '04/05/2026');
  expect(screen.getAllByText('Data ultimo aggiornamento: 04/05/2026')).toHaveLength(2);
  expect(screen.queryByText('Polizza in scadenza')).toBeNull();
});
