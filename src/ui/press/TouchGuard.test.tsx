import { act, fireEvent, render, screen } from '@testing-library/react';
import { createRef, useState } from 'react';
import { showAlert } from '@/platform/window/alert';
import { FlowPager, type FlowPagerHandle } from '@/ui/flow/FlowPager';
import { FormPage } from '@/ui/layout/FormPage';
import { BottomSheet } from '@/ui/pickers/BottomSheet';
import { Text } from '@/ui/text/Text';
import { TouchGuard, useTouchGuardOnChange } from './TouchGuard';
import { isTouchable } from './testing';

const rendered = jest.fn();

const Page = () => {
  const [isAsking, setIsAsking] = useState(false);
  rendered();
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
const expectGuarded = (text: string) => {
  expect(isTouchable(screen.getByText(text))).toBe(false);
  wait(399);
  expect(isTouchable(screen.getByText(text))).toBe(false);
  wait(1);
  expect(isTouchable(screen.getByText(text))).toBe(true);
};

beforeEach(() => jest.useFakeTimers());

test('touches are blocked after mounting and after each step, without a re-render', () => {
  const { rerender } = render(<TouchGuard step="first">{page}</TouchGuard>);
  expectGuarded('Esci');
  rerender(<TouchGuard step="second">{page}</TouchGuard>);
  wait(100);
  rerender(<TouchGuard step="first">{page}</TouchGuard>);
  expectGuarded('Esci');
  expect(rendered).toHaveBeenCalledTimes(1);
});

test('touches are blocked on a sheet that opens, and on the page under it when it closes', () => {
  render(<TouchGuard>{page}</TouchGuard>);
  wait(400);
  fireEvent.click(screen.getByText('Esci'));
  expectGuarded('Conferma');
  fireEvent.click(screen.getByText('Conferma'));
  expectGuarded('Esci');
});

const People = () => {
  const [names, setNames] = useState(['Ada', 'Ugo']);
  useTouchGuardOnChange(names.length);
  return <Text onPress={() => setNames(names.slice(1))}>{names[0]}</Text>;
};

test('touches are blocked when an element takes the place of a removed one', () => {
  render(
    <TouchGuard>
      <People />
    </TouchGuard>,
  );
  wait(400);
  fireEvent.click(screen.getByText('Ada'));
  expectGuarded('Ugo');
});

test("the second tap on the button of an alert doesn't reach the page below", () => {
  render(<TouchGuard>{page}</TouchGuard>);
  wait(400);
  showAlert('Attenzione');
  act(() => screen.getByText('OK').click());
  expectGuarded('Esci');
});

test('touches are blocked after each step of a form and each page of a flow', () => {
  const form = render(<FormPage title="Il tuo numero">Continua</FormPage>);
  wait(400);
  form.rerender(<FormPage title="Attenzione">Invia</FormPage>);
  expectGuarded('Invia');

  const pager = createRef<FlowPagerHandle>();
  render(
    <FlowPager onPageSelected={() => {}} ref={pager}>
      <Text>Prima</Text>
      <Text>Seconda</Text>
    </FlowPager>,
  );
  wait(400);
  act(() => pager.current?.setPage(1));
  expectGuarded('Seconda');
});
