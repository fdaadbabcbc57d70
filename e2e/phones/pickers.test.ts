import { DeviceEventEmitter } from 'react-native';
import { store } from '@/app/store/store';
import { navigateTo } from '@/core/navigation/navigator';
import { doLogout } from '@/core/session';
import * as alert from '@/platform/alert';
import { isModal } from './layout';
import { openApp, settle, signIn } from './openApp';
import { params } from './params';
import { press } from './press';
import { getViews, type NativeView } from './renderer';

const isIphone = process.env.EXPO_OS === 'ios';

const listModals = (views = getViews()): NativeView[] =>
  views.flatMap((view) => (isModal(view) ? [view] : listModals(view.children)));

const openLibrary = async () => {
  let close = () => {};
  jest.requireMock('expo-image-picker').launchImageLibraryAsync = () =>
    new Promise((resolve) => {
      close = () => resolve({ canceled: true, assets: null });
    });
  navigateTo('Requests', params.Requests);
  await settle();
  await press('Aggiungi allegato');
  await press('Libreria foto');
  return close;
};

let close: () => Promise<unknown>;

beforeAll(async () => {
  close = await openApp();
  await signIn();
});

afterAll(() => close());

test('a link asks to close the form when the photo library has closed', async () => {
  const ask = jest.spyOn(alert, 'showAlert');
  const closeLibrary = await openLibrary();
  DeviceEventEmitter.emit('url', { url: 'cvn://main/tabs' });
  await settle();
  expect(ask).toHaveBeenCalledTimes(isIphone ? 0 : 1);
  closeLibrary();
  await settle();
  expect(ask).toHaveBeenCalledTimes(1);
  await press('Annulla');
});

test.each([
  ['an error covers the form', () => navigateTo('Error'), ['Ho capito', 'Annulla']],
  ['the form closes', () => navigateTo('Home'), ['Continua']],
  ['the customer is logged out', () => store.dispatch(doLogout()), ['Accedi']],
])(
  'when %s, the sheet under an open photo library stays until that has closed',
  async (_, interrupt, buttons) => {
    const closeLibrary = await openLibrary();
    const [{ tag }] = listModals();
    const expectSheet = () => isIphone && expect(listModals().map((modal) => modal.tag)).toContain(tag);

    interrupt();
    await settle();
    expectSheet();

    closeLibrary();
    await jest.advanceTimersByTimeAsync(500);
    expectSheet();
    await settle();
    for (const button of buttons) await press(button);
  },
);
