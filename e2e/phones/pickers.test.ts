import { navigateTo } from '@/core/navigation/navigator';
import { isModal } from './layout';
import { openApp, settle, signIn } from './openApp';
import { params } from './params';
import { listUnreachable, press } from './press';
import { listViews } from './renderer';
import { isAndroid } from './screen';

let close: () => Promise<unknown>;

beforeAll(async () => {
  close = await openApp();
  await signIn();
});

afterAll(() => close());

test('screen readers say that a picker can be pressed', async () => {
  navigateTo('ProfileEdit', params.ProfileEdit);
  await settle();
  const picker = listViews().find(({ props }) =>
    props.accessibilityLabel?.startsWith('Condizione professionale'),
  )!;
  // VoiceOver doesn't know the role "combobox".
  expect(picker.props.accessibilityRole).toBe(isAndroid ? 'combobox' : 'button');
});

test('the sheet that opens the photo library is no native modal on iPhones, and closes with its form', async () => {
  const choosePhoto = jest.fn(() => new Promise(() => {}));
  jest.requireMock('expo-image-picker').launchImageLibraryAsync = choosePhoto;
  navigateTo('Requests', params.Requests);
  await settle();
  await press('Aggiungi allegato');
  expect(listViews().filter(isModal)).toHaveLength(isAndroid ? 1 : 0);
  expect(listUnreachable()).toEqual([]);

  await press('Libreria foto');
  expect(choosePhoto).toHaveBeenCalledTimes(1);
  navigateTo('Home');
  await settle();
  await expect(press('Libreria foto')).rejects.toThrow();
});
