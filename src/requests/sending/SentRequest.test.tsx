import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, fireEvent, render, screen } from '@testing-library/react';
import type { ComponentType } from 'react';
import { UserModel } from '@/access/models/user';
import { navigateTo } from '@/core/navigation/navigator';
import type { RouteParams } from '@/core/navigation/routeParams';
import { Screens } from '@/core/navigation/screens';
import { getOpenRoutes, setTestNavigator } from '@/core/navigation/testing';
import { mockStore } from '@/core/testing';
import { logEvent } from '@/platform/thirdParty/analytics';
import { SentRequest } from './SentRequest';

jest.mock('@/platform/thirdParty/analytics');

const Stack = createStackNavigator();
const Empty = () => null;

beforeEach(jest.clearAllMocks);

const open = (form: 'Requests' | 'ProfileEdit', params: RouteParams['SentRequest'], auth = {}) => {
  render(
    <NavigationContainer ref={setTestNavigator}>
      <Stack.Navigator>
        <Stack.Screen component={Empty} name="Main" />
        <Stack.Screen component={Empty} name={form} />
        <Stack.Screen component={SentRequest as ComponentType} name="SentRequest" />
      </Stack.Navigator>
    </NavigationContainer>,
    mockStore({ auth }),
  );
  act(() => navigateTo(form, {} as never));
  act(() => navigateTo(Screens.sentRequest, params));
};

test.each([
  ['the button', () => fireEvent.click(screen.getByRole('button'))],
  ['the back button', () => fireEvent.keyDown(document, { key: 'Escape' })],
])('%s closes the submitted form, too, then continues', (_, leave) => {
  const action = jest.fn(getOpenRoutes);
  const user = new UserModel({ DescTipoCliente: 'Società', RagioneSociale: 'Vitali S.r.l.' });
  open('Requests', { type: 'other_request', requestType: 'default', action }, { user });
  expect(screen.getByText('Grazie Vitali S.r.l.!')).toBeTruthy();
  leave();
  expect(action).toHaveReturnedWith(['Main']);
  expect(logEvent).toHaveBeenCalledWith('show_medallia_reg_quarantuno');
});

test('after a change of contact data its form closes without a confirmation', () => {
  open('ProfileEdit', { type: 'edit_contact_data', requestType: 'editContact' });
  expect(screen.getByText('Grazie -!')).toBeTruthy();
  fireEvent.click(screen.getByRole('button'));
  expect(getOpenRoutes()).toEqual(['Main']);
  expect(logEvent).not.toHaveBeenCalled();
});
