import { fireEvent, render, screen, waitFor } from '@testing-library/react';
import { colors } from '@/ui/theme';
import { CustomButton } from './CustomButton';
import { getPressedColor } from './pressedColor';

test('a loading button ignores presses, but is not announced as disabled', () => {
  const press = jest.fn();
  render(<CustomButton onLoad onPress={press} title="Paga" />);
  const button = screen.getByRole<HTMLButtonElement>('button', { name: 'Paga' });
  fireEvent.click(button);
  expect(press).not.toHaveBeenCalled();
  expect(button.disabled).toBe(false);
});

test.each([
  [{ disabled: true, load: true }, true],
  [{ load: true }, false],
])('a button with %j has a spinner: %s', (props, expected) => {
  render(<CustomButton {...props} title="Invia" />);
  expect(Boolean(screen.queryByRole('progressbar'))).toBe(expected);
});

test('a button that is disabled while it is pressed looks disabled at once', async () => {
  const { container, rerender } = render(<CustomButton title="Invia" />);
  const getShade = () => container.querySelector('[style*="background-color"]');
  fireEvent.mouseDown(screen.getByRole('button'));
  await waitFor(() => expect(getShade()).not.toBeNull());
  rerender(<CustomButton disabled title="Invia" />);
  expect(getShade()).toBeNull();
});

test.each([
  [undefined, colors.yellowPressed],
  [[{ backgroundColor: colors.yellow }, { backgroundColor: colors.blue_web }], colors.bluePressed],
  [{ backgroundColor: colors.blue_web.toLowerCase() }, 'rgba(255,255,255,0.3)'],
  [{ margin: 8 }, colors.yellowPressed],
])('a button with the style %j has the colour %s while it is pressed', (style, color) => {
  expect(getPressedColor(style)).toBe(color);
});
