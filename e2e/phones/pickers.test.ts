import { isModal } from './layout';
import { openApp, openScreen, signIn } from './openApp';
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
  await openScreen('ProfileEdit');
  const picker = listViews().find(({ props }) =>
    props.accessibilityLabel?.startsWith('Condizione professionale'),
  )!;
  // VoiceOver doesn't know the role "combobox".
  expect(picker.props.accessibilityRole).toBe(isAndroid ? 'combobox' : 'button');
});

test('the sheet that opens the photo library is no native modal on iPhones, and closes with its form', async () => {
  const choosePhoto = jest.fn(() => new Promise(() => {}));
  jest.requireMock('expo-image-picker').launchImageLibraryAsync = choosePhoto;
  await openScreen('Requests');
  await press('Aggiungi allegato');
  expect(listViews().filter(isModal)).toHaveLength(isAndroid ? 1 : 0);
  expect(listUnreachable()).toEqual([]);

  await press('Libreria foto');
  expect(choosePhoto).toHaveBeenCalledTimes(1);
  await openScreen('Home');
  await expect(press('Libreria foto')).rejects.toThrow();
});
