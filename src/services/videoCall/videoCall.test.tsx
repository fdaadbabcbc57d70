import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, fireEvent, render, screen } from '@testing-library/react';
import type { ComponentType } from 'react';
import { View } from 'react-native';
import { Provider } from 'react-redux';
import { combineReducers } from 'redux';
import { authReducer } from '@/access/reducer';
import { answerPaths, fieldsOf } from '@/core/backend/testing';
import { mockReducer } from '@/core/demo/reducer';
import { getOpenRoutes, holdNavigator, swipeBack } from '@/core/navigation/testing';
import { runWorkers, settle } from '@/core/workers/testing';
import { showAlert } from '@/platform/alert';
import { poseAs } from '@/platform/testing';
import { postRegisterBandyerFlowLoading } from './actions';
import { CallPermissionsList } from './CallPermissionsList';
import { actionWatcher } from './watcher';

jest.mock('@/platform/alert');
jest.useFakeTimers();

const Stack = createStackNavigator();

/** A customer whose phone lets the app show notices, or not, gets it ready for video calls. */
const start = async (notifications: Parameters<typeof poseAs>[0]['notifications'], Success = true) => {
  jest.mocked(showAlert).mockClear();
  // The list takes whom to tell as a parameter.
  jest.spyOn(console, 'warn').mockImplementation();
  poseAs({ notifications });
  const sent = answerPaths({ RegisterDeviceBandyer: { data: { Success } } });
  const app = runWorkers(combineReducers({ auth: authReducer, mock: mockReducer }), actionWatcher);
  render(
    <Provider store={app}>
      <NavigationContainer ref={holdNavigator}>
        <Stack.Navigator>
          <Stack.Screen component={View} name="Home" />
          <Stack.Screen component={CallPermissionsList as ComponentType<object>} name="CallPermissionsList" />
          <Stack.Screen component={View} name="LoadingModal" />
          <Stack.Screen component={View} name="Error" />
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  );
  app.dispatch(postRegisterBandyerFlowLoading('1'));
  await act(settle);
  return sent;
};

const press = (name: string) => () => void fireEvent.click(screen.getByRole('button', { name }));
const allow = () => {
  window.dispatchEvent(new CustomEvent('permissions', { detail: { notifications: 'granted' } }));
  document.dispatchEvent(new Event('visibilitychange'));
};

const refused = [
  'Non hai accettato i permessi necessari, per poter effettuare videochiamate devi abilitarli.',
];

test.each([
  ['has allowed notices', 'granted', undefined, 1, []],
  ['allows them when asked', 'denied', press('Concedo la ricezione di notifiche'), 1, []],
  ['allows them in the settings', 'blocked', allow, 1, []],
  ['closes the list', 'blocked', press('Chiudi'), 0, refused],
  ['goes back', 'denied', () => swipeBack(), 0, refused],
  [
    'has a phone that can’t be called',
    'unavailable',
    undefined,
    0,
    ['Il tuo telefono non ha i requisiti per effettuare una chiamata.'],
  ],
] as const)('who %s', async (_, notifications, answer, calls, told) => {
  const sent = await start(notifications);
  if (answer) {
    expect(getOpenRoutes()).toEqual(['Home', 'CallPermissionsList']);
    act(answer);
    await act(settle);
  }
  expect(sent).toHaveLength(calls);
  expect(jest.mocked(showAlert).mock.calls.map(([, message]) => message)).toEqual(told);
  expect(getOpenRoutes()).toEqual(['Home']);
});

test('a phone that the backend refuses to register ends in an error', async () => {
  const [call] = await start('granted', false);
  expect(fieldsOf(call)).toMatchObject({ TipoAssistenza: '1', DeviceId: 'preview-device' });
  expect(getOpenRoutes()).toEqual(['Home', 'Error']);
});
