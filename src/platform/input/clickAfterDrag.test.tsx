import { fireEvent, render, screen } from '@testing-library/react';
import { Text, View } from 'react-native';
import { useNoClickAfterDrag } from './clickAfterDrag';

const press = jest.fn();

const Cards = () => (
  <View {...useNoClickAfterDrag()}>
    <Text onPress={press}>Card</Text>
  </View>
);

test.each([
  ['a click', 102, 1, 1],
  ['a click at the end of a drag', 20, 1, 0],
  ['a press of a key', 0, 0, 1],
])('a swipeable card handles %s', (_, clientX, detail, presses) => {
  press.mockClear();
  render(<Cards />);
  const card = screen.getByText('Card');
  fireEvent(card, new MouseEvent('pointerdown', { clientX: 100, bubbles: true }));
  fireEvent.click(card, { clientX, detail });
  expect(press).toHaveBeenCalledTimes(presses);
});
