import { act, fireEvent, render, screen } from '@testing-library/react';
import { Text } from 'react-native';
import type * as Phone from './phonePicker';

const { afterPicker, SheetsUnderPicker, StaysUnderPicker, trackPicker } =
  jest.requireActual<typeof Phone>('./phonePicker.ios.tsx');

jest.useFakeTimers();

const renderApp = (isFormOpen: boolean) => (
  <>
    {isFormOpen && (
      <StaysUnderPicker>
        <Text>sheet</Text>
      </StaysUnderPicker>
    )}
    <SheetsUnderPicker />
  </>
);

const isSheetMounted = () => screen.queryByText('sheet') !== null;

test('a picker that never returns a result counts as closed when its sheet is touched', async () => {
  const openLink = jest.fn();
  const { rerender } = render(renderApp(true));
  act(() => void trackPicker(() => new Promise(() => {})));
  rerender(renderApp(false));
  afterPicker(openLink);

  // The second tap of a double tap comes before the picker has opened.
  const touch = async () => {
    fireEvent.touchStart(screen.getByText('sheet'), { changedTouches: [{ identifier: 0 }] });
    await act(() => jest.advanceTimersByTimeAsync(2000));
  };
  await touch();
  expect([isSheetMounted(), openLink.mock.calls.length]).toEqual([true, 0]);
  await touch();
  expect([isSheetMounted(), openLink.mock.calls.length]).toEqual([false, 1]);
});
