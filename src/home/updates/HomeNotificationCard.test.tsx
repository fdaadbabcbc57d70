import { act, fireEvent, render, screen } from '@testing-library/react';
import { HomeNotificationCard } from './HomeNotificationCard';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const showCard = (description: string) => {
  const [onPress, onPressClose] = [jest.fn(), jest.fn()];
  render(
    <HomeNotificationCard
      description={description}
      id={7}
      onPress={onPress}
      onPressClose={onPressClose}
      title="RATA IN SCADENZA"
      type="14"
    />,
  );
  return { onPress, onPressClose };
};

test('a notification is dismissed once after it has faded out, however often the cross is pressed, and does not open', () => {
  const { onPress, onPressClose } = showCard('Paga');
  const close = screen.getByRole('button', { name: 'Chiudi' });
  fireEvent.click(close);
  act(() => void jest.advanceTimersByTime(299));
  fireEvent.click(close);
  expect(onPressClose).not.toHaveBeenCalled();
  act(() => void jest.advanceTimersByTime(300));
  expect(onPressClose.mock.calls).toEqual([[7]]);
  expect(onPress).not.toHaveBeenCalled();
});

test('a notification shows its first 80 characters and opens on press', () => {
  const { onPress } = showCard(`<b>${'&egrave;'.repeat(80)}</b>&egrave;`);
  const text = `${'è'.repeat(80)}...`;
  screen.getByText(text);
  fireEvent.click(
    screen.getByRole('button', { name: `Titolo Notifica RATA IN SCADENZA. Messaggio Notifica ${text}` }),
  );
  expect(onPress).toHaveBeenCalledWith('14', 7);
});
