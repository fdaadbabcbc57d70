import { navigateBack, navigateTo } from '@/core/navigation/navigator';
import { registerSearchField } from '@/ui/search/searchFieldRegistry';
import { heard, recordHeard } from './heard';
import { textOf } from './layout';
import { nativeModules } from './nativeModules';
import { closeScreens, openApp, openScreen, settle, signIn } from './openApp';
import { onIphones } from './platformTests';
import { isHidden, press } from './press';
import {
  fabricUIManager,
  findText,
  frameOf,
  listFields,
  listViews,
  type NativeView,
  parentOf,
  send,
  sendPress,
} from './renderer';
import { isAndroid, screen } from './screen';

const commands: string[] = [];
const gestures: { hitSlop?: (number | null)[] }[] = [];

let close: () => Promise<unknown>;

beforeAll(async () => {
  Object.assign(fabricUIManager, {
    dispatchCommand: (_view: NativeView, name: string) => commands.push(name),
  });
  recordHeard();
  Object.assign(nativeModules.RNGestureHandlerModule, {
    createGestureHandler: (_name: string, _tag: number, gesture: object) => gestures.push(gesture),
  });
  close = await openApp();
  await signIn();
});

beforeEach(() => heard.splice(0));

afterEach(closeScreens);

afterAll(() => close());

const isReadable = (view?: NativeView): boolean => !view || (!isHidden(view) && isReadable(parentOf(view)));
const findField = () => listFields()[0];

describe('a field', () => {
  const findTitle = () => findText('Email');

  const type = async (text: string) => {
    send(findField(), 'topFocus');
    send(findField(), 'topChange', { text, eventCount: 1 });
    await settle();
  };

  beforeEach(async () => {
    await openScreen('LoginField');
    heard.splice(0);
  });

  test('has a name for screen readers', () => {
    const { accessibilityLabel, accessibilityLabelledBy } = findField().props;
    const title = listViews().find(({ props }) => props.nativeID === accessibilityLabelledBy)!;
    // TalkBack ignores the label of a filled field, and finds no hidden title.
    expect(isAndroid ? textOf(title) : accessibilityLabel).toBe('Email');
    // VoiceOver would read a visible title as a second "Email".
    expect(isReadable(findTitle())).toBe(isAndroid);
  });

  test('announces an invalid text once', async () => {
    await type('anna@');
    send(findField(), 'topBlur');
    await settle();
    navigateTo('Error', { title: 'Riprova' });
    await settle();
    navigateBack();
    await settle();
    // Android announces live regions by itself.
    expect(heard).toEqual([
      ...(isAndroid ? [] : ['Errore - Inserisci una mail valida']),
      'Riprova',
      'Inserisci le credenziali',
    ]);
  });

  test('opens its hidden keyboard again after a press on its title, and keeps the typed text as it is', async () => {
    await type('anna@');
    commands.splice(0);
    sendPress(parentOf(findTitle())!);
    expect(commands).toEqual(['blur', 'focus']);
    send(findField(), 'topBlur');
    await settle();
    expect(findText('Errore - Inserisci una mail valida')).toBeUndefined();
    expect(findField().props.selectTextOnFocus).toBe(false);
    send(findField(), 'topFocus');
    send(findField(), 'topBlur');
    await settle();
    expect(findText('Errore - Inserisci una mail valida')).toBeDefined();
  });
});

test('a chosen suggestion stays, also if an iPhone changes the typed word as the search closes', async () => {
  let chosen = '';
  registerSearchField('nation', {
    data: [{ label: 'Svezia', value: 'SE' }],
    itemSelection: ({ label }) => (chosen = label),
    onChangeCallback: (text) => (chosen = text),
  });
  navigateTo('Search', { field: 'nation' });
  await settle();
  send(findField(), 'topChange', { text: 'Sve', eventCount: 1 });
  expect(chosen).toBe('Sve');
  const closing = press('Svezia');
  send(findField(), 'topChange', { text: 'Sue', eventCount: 2 });
  await closing;
  expect(chosen).toBe('Svezia');
});

test('the keyboard corrects messages, but no names and codes', async () => {
  await openScreen('ChangePayee');
  await press('Beneficiario caso morte');
  await press('Individuato');
  expect(listFields().map(({ props }) => [props.autoCapitalize, props.autoCorrect])).toEqual([
    ['words', false],
    ['characters', false],
    ['none', true],
  ]);
  await openScreen('Search');
  expect(listFields().at(-1)!.props.autoCorrect).toBe(false);
});

test.each([
  ['a long message', 'Success'],
  ['a long summary', 'RequestSummary'],
] as const)('%s shows its scroll bar: iPhones do it for a moment, on request', async (_, name) => {
  commands.splice(0);
  await openScreen(name);
  const isBarKept = listViews().some(({ props }) => props.persistentScrollbar);
  expect([isBarKept, ...commands]).toEqual(isAndroid ? [true] : [false, 'flashScrollIndicators']);
});

test('a long summary scrolls above its button', async () => {
  await openScreen('RequestSummary');
  const { y, height } = frameOf(findText('Invia richiesta')!);
  expect(y + height).toBeLessThan(screen.height);
});

onIphones('a swipe closes a form only if it begins above the title', async () => {
  await openScreen('Requests');
  const [, , , bottom] = gestures.at(-1)!.hitSlop!;
  const end = screen.height + bottom!;
  expect(end).toBeGreaterThan(0);
  expect(end).toBeLessThanOrEqual(frameOf(findText('Altre richieste')).y);
});
