import { act, fireEvent, render, screen } from '@testing-library/react';
import { Provider } from 'react-redux';
import { mockStore } from '@/core/testing';
import * as actions from '@/policies/model/actions';
import type { InsuranceDetailModel } from '@/policies/model/detail/insuranceDetail';
import { InsuranceMovementsModel, type MovementsRecord } from '@/policies/model/movements/insuranceMovements';
import { runPolicyWorkers } from '@/policies/model/testing';
import { YourMovements } from './YourMovements';

const payments = (Anno: string, ...days: string[]) => ({
  Anno,
  PagamentiAnnuali: {
    Pagamento: days.map((day) => ({
      DataPagamento: `${day}/${Anno}`,
      Importo: '1',
      StatoPagamento: 'PAGATO',
      TipoPagamento: 'VERSAMENTO UNICO',
    })),
  },
});

const record = {
  Pagamenti: {
    PolizzaAnnoPagamenti: [payments('2022'), payments('2024', '01/02')],
  },
  Riscatti: {
    PolizzaAnnoLiquidazioni: [
      {
        Anno: '2021',
        RiscattiAnnuali: { LiquidazionePolizza: [{ Importo: '1.250,5', DataEmissione: '05/06/2021' }] },
      },
    ],
  },
};

const open = (DatiTransazionePolizza: MovementsRecord['DatiTransazionePolizza']) => {
  const data = new InsuranceMovementsModel({ DatiTransazionePolizza });
  const state = { auth: {}, insurances: { insurance: { detail: {}, movements: { data } } } };
  render(<YourMovements />, { wrapper: mockStore(state).wrapper });
};

const choose = (filter: RegExp, value: string) => {
  fireEvent.click(screen.getByRole('combobox', { name: filter }));
  act(() => screen.getAllByText(value).at(-1)!.click());
};

const shown = () =>
  screen
    .getAllByText(/^(20\d\d|(Versamento|Riscatto) - .+|Non sono presenti .+)$/)
    .filter((text) => !text.closest('[role=combobox], [role=dialog]'))
    .map(({ textContent }) => textContent);

const all = 'Tutti gli anni';
const both = 'Versamenti e riscatti';

test.each([
  [
    all,
    both,
    [
      '2024',
      'Versamento - 01/02/2024',
      '2022',
      'Non sono presenti versamenti o riscatti',
      '2021',
      'Riscatto - 05/06/2021',
    ],
  ],
  [all, 'Riscatti', ['2021', 'Riscatto - 05/06/2021']],
  ['2022', 'Versamenti', ['2022', 'Non sono presenti versamenti o riscatti']],
  ['2021', 'Versamenti', ['Non sono presenti versamenti']],
  ['2021', both, ['2021', 'Riscatto - 05/06/2021']],
])('the filters "%s" and "%s" show the right movements', (year, type, texts) => {
  open(record);
  choose(/^Anno/, year);
  choose(/^Tipologia/, type);
  expect(shown()).toEqual(texts);
});

test('a payment shows its type, its amount and its status', () => {
  open({ Pagamenti: record.Pagamenti });
  ['Tipologia: Versamento unico', 'Importo: 1,00 €'].forEach((text) => screen.getByLabelText(text));
  screen.getByText('PAGATO');
});

test('without any movement there are no filters', () => {
  open({});
  expect(shown()).toEqual(['Non sono presenti versamenti o riscatti']);
  expect(screen.queryByRole('combobox')).toBeNull();
});

test.each([
  ['another policy is opened', actions.getInsuranceDetailLoadingAction('B')],
  ['the policies are reloaded', actions.getInsurancesLoadingAction()],
])('the screen keeps its movements if %s', (_, action) => {
  const store = runPolicyWorkers({});
  const data = new InsuranceMovementsModel({ DatiTransazionePolizza: record });
  store.dispatch(actions.getInsuranceDetailSuccessAction({ key: 'A' } as InsuranceDetailModel));
  store.dispatch(actions.getInsuranceDetailMovementsSuccess(data));
  render(
    <Provider store={store as never}>
      <YourMovements />
    </Provider>,
  );
  act(() => void store.dispatch(action));
  expect(shown()).toContain('Versamento - 01/02/2024');
});
