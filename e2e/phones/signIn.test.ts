import { DeviceEventEmitter } from 'react-native';
import { getSmsChallengeVerifyErrorAction } from '@/access/actions/secondFactor';
import { store } from '@/app/store/store';
import { navigateTo } from '@/core/navigation/navigator';
import { textOf } from './layout';
import { closeScreens, openApp, openScreen, settle } from './openApp';
import { onAndroid } from './platformTests';
import { fabricUIManager, listFields, listViews, type NativeView, send } from './renderer';
import { isAndroid, screen } from './screen';

let close: () => Promise<unknown>;

beforeAll(async () => {
  // A field reports that it has lost the focus.
  Object.assign(fabricUIManager, {
    dispatchCommand: (view: NativeView, name: string) => name === 'blur' && send(view, 'topBlur'),
  });
  close = await openApp();
});

afterEach(closeScreens);

afterAll(() => close());

test('password managers know the fields of the login', () => {
  const contents = listFields().map(({ props }) => (isAndroid ? props.autoComplete : props.textContentType));
  expect(contents).toEqual(['username', 'password']);
});

test('TalkBack reads the error of a wrong code with the field, whose focus interrupts the live text', async () => {
  navigateTo('SmsCode');
  const readHint = async () => {
    // The countdown renders the screen each second, so that it never settles.
    await jest.advanceTimersByTimeAsync(2000);
    return listFields().at(-1)!.props.accessibilityHint;
  };
  expect(await readHint()).toBeUndefined();
  store.dispatch(getSmsChallengeVerifyErrorAction());
  expect(await readHint()).toBe(isAndroid ? 'Il codice inserito non è corretto' : undefined);
});

onAndroid('the last field of a form is validated after the back button has closed its keyboard', async () => {
  await openScreen('PasswordRecovery');
  const canSend = () =>
    !listViews().find((view) => view.props.accessibilityState && textOf(view) === 'Invia richiesta')!.props
      .accessibilityState.disabled;
  for (const [place, text] of [
    [-2, 'anna@example.it'],
    [-1, 'RSSMRA85T10A562S'],
  ] as const) {
    expect(canSend()).toBe(false);
    const field = listFields().at(place)!;
    send(field, 'topFocus');
    send(field, 'topChange', { text, eventCount: 1 });
    await settle();
    DeviceEventEmitter.emit('keyboardDidHide', { endCoordinates: { height: 0, screenY: screen.height } });
    await settle();
  }
  expect(canSend()).toBe(true);
});
