import { getSmsChallengeVerifyErrorAction } from '@/access/actions/secondFactor';
import { store } from '@/app/store/store';
import { navigateTo, tryGoBack } from '@/core/navigation/navigator';
import { openApp, settle } from './openApp';
import { listViews } from './renderer';
import { isAndroid } from './screen';

let close: () => Promise<unknown>;

beforeAll(async () => {
  close = await openApp();
});

afterEach(async () => {
  while (tryGoBack()) await settle();
});

afterAll(() => close());

const findFields = () => listViews().filter(({ name }) => name.includes('TextInput'));

test('TalkBack reads the error of a wrong code with the field, whose focus interrupts the live text', async () => {
  navigateTo('SmsCode');
  const readHint = async () => {
    // The countdown renders the screen each second, so that it never settles.
    await jest.advanceTimersByTimeAsync(2000);
    return findFields().at(-1)!.props.accessibilityHint;
  };
  expect(await readHint()).toBeUndefined();
  store.dispatch(getSmsChallengeVerifyErrorAction());
  expect(await readHint()).toBe(isAndroid ? 'Il codice inserito non è corretto' : undefined);
});
