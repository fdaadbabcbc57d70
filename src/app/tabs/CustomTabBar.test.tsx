import { NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react';
import { Provider } from 'react-redux';
import { legacy_createStore as createStore } from 'redux';
import { getTopRoute, setNavigator } from '@/core/navigation/navigator';
import { logEvent } from '@/platform/thirdParty/analytics';
import { tooltipsUpdateFlowStatusAction } from '@/ui/tour/actions';
import { rootReducer } from '../store/rootReducer';
import { TabsStack } from './TabsStack';

jest.mock('@/platform/thirdParty/analytics');

const start = () => {
  const store = createStore(rootReducer);
  render(
    <Provider store={store}>
      <NavigationContainer ref={setNavigator}>
        <TabsStack />
      </NavigationContainer>
    </Provider>,
  );
  return store;
};

const press = (name: RegExp) => fireEvent.click(screen.getAllByRole('button', { name }).at(-1)!);
const sections = () => jest.mocked(logEvent).mock.calls.map(([, params]) => params?.label);

test('a tab opens its screen and is sent to the analytics once; the shield has its own name there', () => {
  start();
  press(/^Notifiche/);
  press(/^Notifiche/);
  expect(getTopRoute()?.name).toBe('Notifications');
  press(/^Servizi/);
  expect(sections()).toEqual(['notifiche', 'shield']);
});

test('while the tour points at the menu, a press opens the menu and the next step', () => {
  const { dispatch, getState } = start();
  const flow = { group: 'home', type: 'homeAccidentOpenLearn' } as const;
  act(() => void dispatch(tooltipsUpdateFlowStatusAction({ ...flow, status: 'enabled' })));
  press(/^Serve assistenza per il tuo sinistro/);
  expect(getTopRoute()?.name).toBe('Menu');
  expect(getState().tooltips.home.flows.find(({ type }) => type === flow.type)?.delaying).toBe(true);
});
