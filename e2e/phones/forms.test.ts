import { openLoadingModal } from '@/core/navigation/loadingModal';
import { navigateBack, navigateTo, tryGoBack } from '@/core/navigation/navigator';
import { textOf } from './layout';
import { openApp, settle, signIn } from './openApp';
import { params } from './params';
import { press } from './press';
import { fabricUIManager, type NativeView } from './renderer';

/** Texts that screen readers read aloud without a touch by the customer. */
const heard: string[] = [];

let close: () => Promise<unknown>;

beforeAll(async () => {
  Object.assign(fabricUIManager, {
    sendAccessibilityEvent: (view: NativeView) => heard.push(textOf(view)),
  });
  close = await openApp();
  await signIn();
});

beforeEach(() => heard.splice(0));

afterEach(async () => {
  while (tryGoBack()) await settle();
});

afterAll(() => close());

test('screen readers move to the title of a form, and back to it from a modal', async () => {
  navigateTo('Requests', params.Requests);
  await settle();
  navigateTo('Error', { title: 'Riprova' });
  await settle();
  navigateBack();
  await settle();
  expect(heard).toEqual(['Altre richieste', 'Riprova', 'Altre richieste']);
});

test('the result of a quick request is read, but not the modals before it', async () => {
  const closeModal = openLoadingModal();
  await jest.advanceTimersByTimeAsync(300);
  closeModal();
  navigateTo('Success', { title: 'Inviata' });
  await settle();
  expect(heard).toEqual(['Inviata']);
});

test('screen readers follow the pages of a flow, forward and back', async () => {
  navigateTo('Questionnaire', params.Questionnaire);
  await settle();
  await press('3.000');
  await press('Continua');
  await press('Indietro');
  const [first, second, ...rest] = heard;
  expect(second).not.toBe(first);
  expect(rest).toEqual([first]);
});
