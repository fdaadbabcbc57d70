import { act, fireEvent, render, screen } from '@testing-library/react';
import { UserModel } from '@/access/models/user';
import { reloadActiveValues } from '@/core/configuration/activeValues';
import type { encryptAndOpenLoading } from '@/core/encryption/actions';
import { mockNavigator } from '@/core/navigation/testing';
import { mockStore } from '@/core/testing';
import { mockDevice } from '@/platform/testing';
import { remoteConfiguration } from '@/platform/thirdParty/remoteConfiguration';
import { Quotation } from './Quotation';

const open = (company: '1' | '3' = '1') => {
  mockDevice({ company });
  const { actions, wrapper } = mockStore({ auth: { user: new UserModel({ Nome: 'Anna' }) } });
  render(<Quotation />, { wrapper });
  return actions as unknown as ReturnType<typeof encryptAndOpenLoading>[];
};

test.each([
  ['1', ['Auto', 'Casa', 'Salute', 'Famiglia', 'Viaggio', 'Previdenza']],
  ['3', ['Auto', 'Casa', 'Salute', 'Viaggio', 'Previdenza', 'Vita']],
] as const)('company %s offers quotations for %j', (company, products) => {
  open(company);
  expect(screen.getAllByRole('button').map(({ textContent }) => textContent)).toEqual(products);
});

test('the web page gets the product by its own name', () => {
  const { screens } = mockNavigator();
  const actions = open();
  fireEvent.click(screen.getByText('Viaggio'));
  const [{ payload }] = actions;
  expect(payload.data).toContain('PROCESSO=VIAGGI&');
  payload.open('a+b=');
  const uri = expect.stringMatching(
    /preventivatore-app\?.*&utm_campaign=preventivatore&utm_term=preventivatore_viaggi&app=a\+b=$/,
  );
  expect(screens).toMatchObject([{ name: 'WebPage', params: { uri } }]);
});

test("a disabled product can't be pressed, one that only looks disabled can", async () => {
  remoteConfiguration.readAll = async () => ({
    preventivatore_auto: 'disabled',
    preventivatore_casa: 'soon',
  });
  await act(reloadActiveValues);
  const actions = open();
  ['Auto', 'Casa'].forEach((product) => fireEvent.click(screen.getByText(product)));
  expect(actions.map(({ payload }) => payload.data)).toEqual([expect.stringContaining('PROCESSO=CASA&')]);
});
