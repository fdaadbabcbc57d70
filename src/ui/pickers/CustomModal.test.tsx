import { act, fireEvent, render, screen } from '@testing-library/react';
import { useState } from 'react';
import { navigateBack, navigateTo } from '@/core/navigation/navigator';
import { Screens } from '@/core/navigation/screens';
import { renderScreens } from '@/core/navigation/testing';
import { CustomModal } from './CustomModal';

const Screen = ({ closed, gone }: { closed: () => void; gone: () => void }) => {
  const [isVisible, setIsVisible] = useState(true);
  const close = () => {
    closed();
    setIsVisible(false);
  };
  return (
    <CustomModal isVisible={isVisible} onClose={close} onModalHide={gone} title="Vuoi uscire?">
      <button onClick={close}>Esci</button>
    </CustomModal>
  );
};

test('the back button calls `onClose`; a closing sheet ignores presses and then unmounts', () => {
  jest.useFakeTimers();
  const [closed, gone] = [jest.fn(), jest.fn()];
  render(<Screen closed={closed} gone={gone} />);
  const sheet = screen.getByRole('dialog');

  fireEvent.keyDown(document, { key: 'Escape' });
  fireEvent.keyDown(document, { key: 'Escape' });
  expect(closed).toHaveBeenCalledTimes(1);
  expect(sheet.hasAttribute('inert')).toBe(true);
  expect(gone).not.toHaveBeenCalled();

  act(() => jest.runAllTimers());
  expect(screen.queryByText('Vuoi uscire?')).toBeNull();
  expect(gone).toHaveBeenCalledTimes(1);
  jest.useRealTimers();
});

test('a sheet hides under an error modal and returns afterwards', () => {
  jest.useFakeTimers();
  const [closed, gone] = [jest.fn(), jest.fn()];
  renderScreens({ Requests: () => <Screen closed={closed} gone={gone} />, Error: null });
  const runAndSettle = (way: () => void) => {
    act(way);
    act(() => jest.runAllTimers());
  };

  runAndSettle(() => navigateTo(Screens.error));
  expect(screen.queryByText('Vuoi uscire?')).toBeNull();
  runAndSettle(() => navigateBack());
  expect(screen.getByText('Vuoi uscire?')).toBeTruthy();
  expect(gone).not.toHaveBeenCalled();
  jest.useRealTimers();
});
