import { useState } from 'react';
import { DeviceEventEmitter, Text, TextInput } from 'react-native';
import { navigateTo, tryGoBack } from '@/core/navigation/navigator';
import { useBackHandler } from '@/core/navigation/useBackHandler';
import { textOf } from './layout';
import { nativeModules } from './nativeModules';
import { onIphones } from './platformTests';
import { wait } from './render';
import { fabricUIManager, listFields, listViews, send } from './renderer';
import { pressArrow, renderScreens } from './renderScreens';

/** Commands to the text field: "focus" opens the keyboard, "blur" closes it. */
const commands: string[] = [];
/** Tag of the swipe that closes the top screen. */
let gesture: number;

/** A flow that starts at its third question. "Back" on the first one closes it. */
const Flow = () => {
  const [question, setQuestion] = useState(3);
  useBackHandler(question > 1 ? () => setQuestion(question - 1) : undefined);
  return (
    <>
      <Text>{`Domanda ${question}`}</Text>
      <TextInput />
    </>
  );
};

beforeAll(async () => {
  Object.assign(fabricUIManager, { dispatchCommand: (_: unknown, name: string) => commands.push(name) });
  Object.assign(nativeModules.RNGestureHandlerModule, {
    createGestureHandler: (_: string, tag: number) => {
      gesture = tag;
    },
  });
  // After a quick swipe, a page leaves the screen in less time than one needs to slide in.
  nativeModules.NativeAnimatedModule.startAnimatingNode = (
    _id: number,
    _node: number,
    { toValue }: { toValue: number },
    onEnd: (result: object) => void,
  ) => setTimeout(() => onEnd({ finished: true, value: toValue }), toValue > 0 ? 30 : 400);

  await renderScreens({ Home: null, Questionnaire: Flow });
});

beforeEach(async () => {
  navigateTo('Questionnaire' as never);
  await wait();
});

afterEach(async () => {
  tryGoBack();
  await wait();
});

const [BEGAN, ACTIVE, END] = [2, 4, 5];

const swipe = async (duration = 100, distance = 300) => {
  const report = (oldState: number, state: number, move = {}) =>
    DeviceEventEmitter.emit('onGestureHandlerStateChange', { handlerTag: gesture, oldState, state, ...move });
  report(BEGAN, ACTIVE);
  await wait(duration);
  report(ACTIVE, END, { translationX: distance, velocityX: (distance / duration) * 1000 });
};

const getQuestion = () => textOf(listViews().findLast(({ name }) => name === 'RCTText')!);

onIphones.each([
  ['another swipe', swipe],
  ['a press on the arrow', pressArrow],
])('a quick swipe goes back by one question, and so does %s soon afterwards', async (_, goBack) => {
  await swipe();
  await wait(100);
  expect(getQuestion()).toBe('Domanda 2');
  await goBack();
  await wait();
  expect(getQuestion()).toBe('Domanda 1');
});

onIphones.each([
  ['closed after a short swipe', 20, 300, 'blur'],
  ['closed after a long swipe', 200, 300, 'blur'],
  ['open after a swipe that the customer gives up', 200, 10, 'focus'],
] as const)('the keyboard is %s', async (_, duration, distance, expected) => {
  send(listFields()[0], 'topFocus');
  commands.splice(0);
  await swipe(duration, distance);
  // The page is still sliding in.
  await wait(200);
  expect(commands.at(-1)).toBe(expected);
});
