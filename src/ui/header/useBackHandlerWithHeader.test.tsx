import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react';
import { navigateTo } from '@/core/navigation/navigator';
import { Screens } from '@/core/navigation/screens';
import { getOpenRoutes, setTestNavigator, swipeBack } from '@/core/navigation/testing';
import { useBackHandlerWithHeader } from './headerBack';

const Stack = createStackNavigator();
const Empty = () => null;
const goBack = jest.fn();

const open = (isWaiting: boolean) => {
  goBack.mockClear();
  const Code = () => {
    useBackHandlerWithHeader(goBack, isWaiting);
    return null;
  };
  render(
    <NavigationContainer ref={setTestNavigator}>
      <Stack.Navigator screenOptions={{ headerBackAccessibilityLabel: 'Indietro' }}>
        <Stack.Screen component={Empty} name="Login" />
        <Stack.Screen component={Code} name="SmsCode" />
        <Stack.Screen component={Empty} name="Error" />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  act(() => navigateTo(Screens.smsCode));
};

const pressBack = () => fireEvent.keyDown(document, { key: 'Escape' });
const swipe = () => act(swipeBack);

test.each([
  ['the arrow', () => fireEvent.click(screen.getByLabelText('Indietro'))],
  ['the back button', pressBack],
  ['a swipe', swipe],
])("%s calls the screen's `goBack`", async (_, leave) => {
  open(false);
  leave();
  await waitFor(() => expect(goBack).toHaveBeenCalledTimes(1));
  expect(getOpenRoutes()).toEqual(['Login', 'SmsCode']);
});

test('back is disabled while the screen is waiting', () => {
  open(true);
  expect(screen.queryByLabelText('Indietro')).toBeNull();
  [pressBack, swipe].forEach((leave) => leave());
  expect(goBack).not.toHaveBeenCalled();
  expect(getOpenRoutes()).toEqual(['Login', 'SmsCode']);
});

test('a swipe that ends under another screen is ignored', () => {
  open(false);
  act(() => navigateTo(Screens.error));
  act(() => swipeBack('SmsCode'));
  expect(goBack).not.toHaveBeenCalled();
  expect(getOpenRoutes()).toEqual(['Login', 'SmsCode', 'Error']);
});
