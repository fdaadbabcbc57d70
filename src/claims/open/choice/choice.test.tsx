import { act, fireEvent, screen } from '@testing-library/react';
import { reloadActiveValues } from '@/core/configuration/activeValues';
import { InsuranceTypes } from '@/core/kinds/insuranceTypes';
import { getTopRoute } from '@/core/navigation/navigator';
import { renderScreens } from '@/core/navigation/testing';
import { mockStore } from '@/core/testing';
import { remoteConfiguration } from '@/platform/thirdParty/remoteConfiguration';
import { InsuranceCardModel } from '@/policies/model/cards/insuranceCard';
import { insurancesInitialState } from '@/policies/model/state';
import { OpenAccidentInsurances } from './OpenAccidentInsurances';

const { auto, travel, home, family, business } = InsuranceTypes;

const draw = (cards: Partial<InsuranceCardModel>[], more: object = {}) => {
  const list = cards.map((card) => ({
    ...new InsuranceCardModel({ ChiavePolizza: 'a', NumeroPolizza: '7', NomeProdotto: 'Polizza' }),
    isActive: true,
    ...card,
  }));
  const insurances = { ...insurancesInitialState, loadList: false, list, ...more };
  const { wrapper } = mockStore({ insurances, auth: { user: {} } });
  renderScreens({
    Choice: () => wrapper({ children: <OpenAccidentInsurances /> }),
    OpenAccidentDetail: null,
    OpenAccidentOtherDataInput: null,
  });
};

const configure = (values: Record<string, string>) => {
  remoteConfiguration.readAll = async () => values;
  return act(reloadActiveValues);
};

beforeEach(() => configure({}));

const NONE = 'Non ci sono polizze su cui è possibile aprire un sinistro';

test.each([
  ['shows no message while the policies load', { loadList: true }, false, false],
  ['can be retried if the policies fail to load', { errorList: true }, false, true],
  ['shows a message if there is no policy', {}, true, false],
])('the list of policies %s', (_, state, areNone, mayRetry) => {
  draw([], state);
  expect(Boolean(screen.queryByText(NONE))).toBe(areNone);
  expect(Boolean(screen.queryByText('Riprova'))).toBe(mayRetry);
});

test('claims that are switched off remotely are not offered, and listed once', async () => {
  await configure({ btn_apertura_sinistro_auto: 'true', btn_apertura_sinistro_famiglia: 'false' });
  draw([{ type: auto }, { type: family }, { type: business }]);
  expect(screen.getAllByRole('heading').at(-1)?.textContent).toBe('Veicoli e viaggi');
  expect(screen.getByText(/^I seguenti/).textContent).toMatch(/:\n- Apertura sinistro famiglia$/);
});

const detail = 'OpenAccidentDetail';
const freeWords = 'OpenAccidentOtherDataInput';

test.each([
  ['a car', { type: auto, plate: 'GA123BC' }, detail, {}],
  ['a car without a plate', { type: auto }, freeWords, {}],
  ['a journey by car', { type: travel, productCode: '20', plate: 'GA123BC' }, detail, {}],
  ['a home', { type: home, productCode: '25' }, detail, { popToTop: true }],
  ['a business', { type: business }, freeWords, {}],
])('a claim on %s opens its first screen', (_, card, name, more) => {
  draw([card]);
  fireEvent.click(screen.getByRole('button', { name: /^Polizza/ }));
  const params = { type: card.type, insuranceNumber: '7', insuranceId: 'a', ...more };
  expect(getTopRoute()).toMatchObject({ name, params });
});
