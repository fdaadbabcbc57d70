import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, renderHook } from '@testing-library/react';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { legacy_createStore as createStore, type UnknownAction } from 'redux';
import { leaveScreen } from '@/core/navigation/navigator';
import { holdNavigator } from '@/core/navigation/testing';
import { useUploadSession } from './useUploadSession';

const Stack = createStackNavigator();
const formOverHome = { routes: [{ name: 'Home' }, { name: 'Requests' }] };

const start = (animation: 'none' | 'slide_from_right') => {
  const put: string[] = [];
  const store = createStore((state = { request: {} }, action: UnknownAction) => {
    if (action.type === 'set') return { request: { session: action.session } };
    const { params } = (action.apiParams ?? {}) as { params?: { SessionId: string } };
    if (!action.type.startsWith('@@')) put.push([action.type, params?.SessionId].filter(Boolean).join(' '));
    return state;
  });
  const wrapper = ({ children }: PropsWithChildren) => (
    <Provider store={store}>
      <NavigationContainer initialState={formOverHome} ref={holdNavigator}>
        <Stack.Navigator screenOptions={{ animation }}>
          <Stack.Screen name="Home">{() => null}</Stack.Screen>
          <Stack.Screen name="Requests">{() => children}</Stack.Screen>
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>
  );
  const form = renderHook(useUploadSession, { wrapper });
  return {
    put,
    ...form,
    setSession: (session?: string) => act(() => store.dispatch({ type: 'set', session })),
    logOut: () =>
      act(() => {
        store.dispatch({ type: 'set' });
        leaveScreen();
      }),
  };
};

test('a form has a session as long as it is there, and closes only one that is still open', () => {
  const { put, result, setSession } = start('slide_from_right');
  result.current.removeFile('too early');
  expect(put).toEqual(['START_SESSION_LOADING']);

  setSession('a');
  setSession(undefined);
  setSession('b');
  result.current.removeFile('foto.jpg');
  act(() => void leaveScreen());
  setSession(undefined);
  expect(put.slice(1)).toEqual(['START_SESSION_LOADING', 'REMOVE_FILE_LOADING b', 'CLOSE_SESSION_LOADING b']);
});

test('a form that goes with the customer asks for nothing more', () => {
  const { put, setSession, logOut } = start('none');
  setSession('a');
  logOut();
  expect(put).toEqual(['START_SESSION_LOADING']);
});
