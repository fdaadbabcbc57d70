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

test('a notice is closed once it has faded, however often that is pressed, and opened by no such press', () => {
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

test('a notice tells its first 80 characters, and leads on', () => {
  const { onPress } = showCard(`<b>${'&egrave;'.repeat(80)}</b>&egrave;`);
  const text = `${'è'.repeat(80)}...`;
  screen.getByText(text);
  fireEvent.click(
    screen.getByRole('button', { name: `Titolo Notifica RATA IN SCADENZA. Messaggio Notifica ${text}` }),
  );
  expect(onPress).toHaveBeenCalledWith('14', 7);
});
