import { fireEvent, render, screen } from '@testing-library/react';
import { TextInput } from 'react-native';
import { KeyboardAwareScrollView } from './KeyboardAwareScrollView';
import { mockKeyboard, settle } from './testing';

jest.mock('@/platform/input/keyboard', () => jest.requireActual('../../platform/input/keyboard.ts'));
jest.mock('@/platform/input/aboveKeyboard', () =>
  jest.requireActual('../../platform/input/aboveKeyboard.android.tsx'),
);

/** Elements have no layout in a unit test: this mocks their size. */
const size = (name: 'offsetTop' | 'offsetHeight' | 'clientHeight', of: (element: Element) => number) =>
  jest.spyOn(HTMLElement.prototype, name, 'get').mockImplementation(function (this: HTMLElement) {
    return of(this);
  });

const renderForm = () => {
  const { container } = render(
    <KeyboardAwareScrollView>
      <TextInput accessibilityLabel="Importo" />
    </KeyboardAwareScrollView>,
  );
  const box = container.firstElementChild!;
  return { box, list: box.firstElementChild! };
};

test.each([
  ['reaches behind the keyboard', 800, '252px'],
  ['ends above the keyboard', 500, '0px'],
])("a form ends above the keyboard where Android's window %s", async (_, window, room) => {
  const moveKeyboard = mockKeyboard();
  const { box } = renderForm();
  size('offsetHeight', (element) => (element === document.documentElement ? window : window - 48));

  await moveKeyboard(500, 252);
  expect(getComputedStyle(box).paddingBottom).toBe(room);
  await moveKeyboard(800);
  expect(getComputedStyle(box).paddingBottom).toBe('0px');
});

test.each([
  [300, 0],
  [400, 44],
])(
  'a field at %i is scrolled by %i, so that its error is visible above the keyboard',
  async (top, scrolled) => {
    const moveKeyboard = mockKeyboard();
    const { list } = renderForm();
    const field = screen.getByLabelText('Importo');
    Object.assign(TextInput.State, { currentlyFocusedInput: () => field });
    size('offsetTop', (element) => (element === field ? top : 0));
    size('offsetHeight', () => 30);
    size('clientHeight', () => 450);

    await moveKeyboard(500, 252);
    fireEvent.focus(field);
    await settle();
    expect(list.scrollTop).toBe(scrolled);
  },
);
