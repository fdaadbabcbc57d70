import { act, fireEvent, render, screen } from '@testing-library/react';
import type { AccessibilityRole } from 'react-native';
import { navigateBack, navigateTo } from '@/core/navigation/navigator';
import { renderScreens } from '@/core/navigation/testing';
import { Text } from '@/ui/text/Text';
import { Touchable } from './Touchable';

const roles: AccessibilityRole[] = ['button', 'checkbox', 'link'];

test.each(roles)("pressing a %s inside a card doesn't press the card", (role) => {
  const [card, control] = [jest.fn(), jest.fn()];
  render(
    <Touchable accessibilityLabel="card" accessibilityRole="none" onPress={card}>
      <Touchable accessibilityLabel="control" accessibilityRole={role} onPress={control} />
    </Touchable>,
  );

  fireEvent.click(screen.getByLabelText('control'));
  expect(control).toHaveBeenCalledTimes(1);

  if (role !== 'button') {
    // Browsers turn these keys into clicks on real buttons themselves.
    for (const key of ['Enter', ' ']) {
      const isLeftToBrowser = fireEvent.keyDown(screen.getByLabelText('control'), { key });
      fireEvent.keyUp(screen.getByLabelText('control'), { key });
      expect(isLeftToBrowser).toBe(false);
    }
    expect(control).toHaveBeenCalledTimes(3);
  }
  expect(card).not.toHaveBeenCalled();
});

test('a link within a text is reached and pressed by keyboard', () => {
  const open = jest.fn();
  render(
    <Text>
      Leggi <Text onPress={open}>l&apos;informativa</Text>
    </Text>,
  );
  const link = screen.getByRole('link');
  expect(link.tabIndex).toBe(0);
  fireEvent.keyDown(link, { key: 'Enter' });
  expect(open).toHaveBeenCalledTimes(1);
});

test('a disabled control is announced as disabled and ignores presses', () => {
  const press = jest.fn();
  render(
    <Touchable
      accessibilityRole="checkbox"
      accessibilityState={{ checked: true }}
      disabled
      onPress={press}
    />,
  );
  const control = screen.getByRole('checkbox', { checked: true });
  fireEvent.click(control);
  fireEvent.keyDown(control, { key: ' ' });
  expect(press).not.toHaveBeenCalled();
  expect(control.getAttribute('aria-disabled')).toBe('true');
});

test("Enter doesn't press a button that keeps the focus under a modal", () => {
  const send = jest.fn();
  renderScreens({ Main: () => <Touchable accessibilityLabel="Invia" onPress={send} />, Success: null });
  const button = screen.getByLabelText('Invia');
  act(() => navigateTo('Success'));
  fireEvent.click(button);
  expect(send).not.toHaveBeenCalled();
  act(() => navigateBack());
  fireEvent.click(button);
  expect(send).toHaveBeenCalledTimes(1);
});
