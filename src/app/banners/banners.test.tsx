import { act, fireEvent, render, screen } from '@testing-library/react';
import { checkConnection } from './ConnectionBanner';
import { InAppNotificationBanner } from './InAppNotificationBanner';

const data = { title: 'Promozione', body: 'Per te' };
const banner = () => screen.queryByRole('button');
const wait = (time: number) => act(() => jest.advanceTimersByTimeAsync(time));

beforeEach(() => jest.useFakeTimers());

test('a notice comes down for five seconds, and goes up at once when it is pressed', async () => {
  const onPress = jest.fn();
  const draw = () => <InAppNotificationBanner notification={{ type: 'generic', data }} onPress={onPress} />;
  const { rerender } = render(draw());
  await wait(4900);
  expect(banner()).not.toBeNull();
  await wait(200);
  expect(banner()).toBeNull();

  rerender(draw());
  await wait(100);
  fireEvent.click(banner()!);
  expect(onPress).toHaveBeenCalledTimes(1);
  expect(banner()).toBeNull();
});

test('a call shows no banner', async () => {
  render(<InAppNotificationBanner notification={{ type: 'bandyer', data }} onPress={() => {}} />);
  await wait(1000);
  expect(banner()).toBeNull();
});

test.each([
  [true, true, true],
  [true, false, false],
  [false, true, false],
  [false, null, true],
])('connected %s and reachable %s count as online: %s', (isConnected, isInternetReachable, online) => {
  expect(checkConnection({ isConnected, isInternetReachable })).toBe(online);
});
