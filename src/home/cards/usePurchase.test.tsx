import { renderHook } from '@testing-library/react';
import { UserModel } from '@/access/models/user';
import type { encryptAndOpenLoading } from '@/core/encryption/actions';
import { mockNavigator } from '@/core/navigation/testing';
import { mockStore } from '@/core/testing';
import { InsuranceButtonModel } from '@/policies/model/cards/insuranceButton';
import { usePurchase } from './usePurchase';

test.each(['BTT_CONCLUDI_ACQUISTO', 'BTT_RIPR_EMISSIONE'])('%s opens the site of the company', (Tipo) => {
  const { screens } = mockNavigator({ top: 'Home' });
  const { actions, wrapper } = mockStore({ auth: { user: new UserModel({ CodiceCliente: '7' }) } });
  const { result } = renderHook(() => usePurchase(), { wrapper });
  result.current(new InsuranceButtonModel({ ChiavePolizza: 'K', Tipo, InfoAddizionali: [] }), 'K');

  const [{ payload }] = actions as unknown as ReturnType<typeof encryptAndOpenLoading>[];
  expect(payload.data).toContain(`CODICECLIENTE=7&TIPOBOTTONE=${Tipo}&POLIZZA=K&TIPOPOLIZZA=IN_EMISSIONE&`);
  payload.open('a+b=');
  const site = /\/sites\/corvena\/\?utm_source=\w+&utm_medium=app&utm_term=&utm_campaign=&app=a\+b=$/;
  expect(screens).toEqual([{ name: 'WebPage', params: { uri: expect.stringMatching(site) } }]);
});
