/*
 * Drives the picker through its rendered buttons and checks the calls of `onChange` and the label
 * of the field. A row has "selezionato" in its accessible name once it is ticked, so finding a row
 * also checks its state. The tests of single mode pass props directly, whereas those of multi mode
 * use `Form`, which feeds the reported values back.
 */
import { fireEvent, render, screen, waitFor } from '@testing-library/react';
import { useState } from 'react';
import { CustomPicker } from './CustomPicker';

const field = () => screen.getByRole('combobox');
/**
 * A string has to match the whole name: "c" finds the row only while it isn't ticked, "c
 * selezionato" only afterwards.
 */
const choose = (name: string) => fireEvent.click(screen.getByRole('button', { name }));

test('a press selects a value, also 0', () => {
  const change = jest.fn();
  const data = [
    { label: 'Mai', value: 0 },
    { label: 'Ogni anno', value: 12 },
  ];
  render(<CustomPicker data={data} id="fraction" onChange={change} title="Frazionamento" value={0} />);
  expect(field().getAttribute('aria-label')).toBe('Frazionamento Mai');

  fireEvent.click(field());
  choose('Mai selezionato');
  expect(change.mock.calls).toEqual([['fraction', 0]]);
});

test('a value cleared by the form disappears', () => {
  const data = [{ label: 'Altra persona', value: 'TP' }];
  const picker = (value?: string) => <CustomPicker data={data} title="Conducente" value={value} />;
  const { rerender } = render(picker());
  fireEvent.click(field());
  choose('Altra persona');
  // Needed before the clearing: a `value` that stays undefined throughout would leave the local
  // choice in place.
  rerender(picker('TP'));
  expect(field().getAttribute('aria-label')).toBe('Conducente Altra persona');
  rerender(picker());
  expect(field().getAttribute('aria-label')).toBe('Conducente -');
});

const Form = ({ reported, start }: { reported: string[]; start: string[] }) => {
  const [values, setValues] = useState(start);
  const store = (_: string, joined: string) => {
    reported.push(joined);
    // An empty string must not be split, as this would give [''], a list with one value.
    setValues(joined ? joined.split(',') : []);
  };
  const data = ['a', 'b', 'c'].map((label) => ({ label, value: label }));
  return <CustomPicker data={data} onChange={store} title="Cause" type="multi" values={values} />;
};

test('multiple values are reported together, in the order in which they were ticked', () => {
  const reported: string[] = [];
  render(<Form reported={reported} start={[]} />);
  fireEvent.click(field());
  const confirm = screen.getByRole<HTMLButtonElement>('button', { name: 'Conferma' });
  expect(confirm.disabled).toBe(true);
  // The last press unticks c again, which leaves ["b", "a"].
  ['b', 'a', 'c', 'c selezionato'].forEach(choose);
  expect(reported).toEqual([]);
  fireEvent.click(confirm);
  expect(reported).toEqual(['b,a']);
  expect(field().getAttribute('aria-label')).toBe('Cause b (+1)');
});

test('unconfirmed ticks are dropped; an empty selection can be confirmed', async () => {
  const reported: string[] = [];
  render(<Form reported={reported} start={['a']} />);
  fireEvent.click(field());
  choose('b');
  fireEvent.keyDown(document, { key: 'Escape' });
  expect(field().getAttribute('aria-label')).toBe('Cause a');
  await waitFor(() => expect(screen.queryByRole('dialog')).toBeNull());

  fireEvent.click(field());
  choose('a selezionato');
  // The button is enabled without ticks because `values` still holds "a".
  choose('Conferma');
  expect(reported).toEqual(['']);
});
