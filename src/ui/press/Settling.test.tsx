import { act, fireEvent, render, screen } from '@testing-library/react';
import { createRef, useState } from 'react';
import { showAlert } from '@/platform/alert';
import { FlowPager, type FlowPagerHandle } from '@/ui/flow/FlowPager';
import { FormPage } from '@/ui/layout/FormPage';
import { Text } from '@/ui/text/Text';
import { BottomSheet } from '@/ui/pickers/BottomSheet';
import { TouchGuard, useTouchGuardOnChange } from './TouchGuard';
import { isTouchable } from './testing';

const drawn = jest.fn();

const Page = () => {
  const [isAsking, setIsAsking] = useState(false);
  drawn();
  return (
    <>
      <Text onPress={() => setIsAsking(true)}>Esci</Text>
      <BottomSheet isVisible={isAsking}>
        <Text onPress={() => setIsAsking(false)}>Conferma</Text>
      </BottomSheet>
    </>
  );
};

const page = <Page />;
const wait = (time: number) => act(() => jest.advanceTimersByTime(time));
const settles = (text: string) => {
  expect(isTouchable(screen.getByText(text))).toBe(false);
  wait(399);
  expect(isTouchable(screen.getByText(text))).toBe(false);
  wait(1);
  expect(isTouchable(screen.getByText(text))).toBe(true);
};

beforeEach(() => jest.useFakeTimers());

test('what comes up takes no touch at first, nor what comes back, and is not drawn again for it', () => {
  const { rerender } = render(<TouchGuard step="first">{page}</TouchGuard>);
  settles('Esci');
  rerender(<TouchGuard step="second">{page}</TouchGuard>);
  wait(100);
  rerender(<TouchGuard step="first">{page}</TouchGuard>);
  settles('Esci');
  expect(drawn).toHaveBeenCalledTimes(1);
});

test('a sheet takes no touch at first, nor does the page under it once it goes', () => {
  render(<TouchGuard>{page}</TouchGuard>);
  wait(400);
  fireEvent.click(screen.getByText('Esci'));
  settles('Conferma');
  fireEvent.click(screen.getByText('Conferma'));
  settles('Esci');
});

const People = () => {
  const [names, setNames] = useState(['Ada', 'Ugo']);
  useTouchGuardOnChange(names.length);
  return <Text onPress={() => setNames(names.slice(1))}>{names[0]}</Text>;
};

test('what moves to where something was removed takes no touch at first', () => {
  render(
    <TouchGuard>
      <People />
    </TouchGuard>,
  );
  wait(400);
  fireEvent.click(screen.getByText('Ada'));
  settles('Ugo');
});

test('nothing under an alert takes the second tap on its button', () => {
  render(<TouchGuard>{page}</TouchGuard>);
  wait(400);
  showAlert('Attenzione');
  act(() => screen.getByText('OK').click());
  settles('Esci');
});

test('each step of a form settles, and each page of a flow', () => {
  const form = render(<FormPage title="Il tuo numero">Continua</FormPage>);
  wait(400);
  form.rerender(<FormPage title="Attenzione">Invia</FormPage>);
  settles('Invia');

  const pager = createRef<FlowPagerHandle>();
  render(
    <FlowPager onPageSelected={() => {}} ref={pager}>
      <Text>Prima</Text>
      <Text>Seconda</Text>
    </FlowPager>,
  );
  wait(400);
  act(() => pager.current?.setPage(1));
  settles('Seconda');
});
