import { act, fireEvent, render, screen } from '@testing-library/react';
import type { ComponentProps } from 'react';
import { BoxType } from '@/core/kinds/boxType';
import { colors } from '@/ui/theme';
import { CardInfo } from './CardInfo';
import { CheckRow } from './CheckRow';
import { ContactBox } from './ContactBox';
import { CopyField } from './CopyField';
import { GradientAmountBox } from './GradientAmountBox';
import { ServiceCard } from './ServiceCard';

test.each<[string, ComponentProps<typeof ContactBox<string>>, string, string]>([
  [
    'a phone contact without a number says so',
    { type: BoxType.PHONE },
    'Nessun numero salvato',
    'chiamare Nessun numero salvato',
  ],
  [
    'a contact with an empty text counts as missing',
    { type: BoxType.EMAIL, fieldText: '', value: 'a@b.it' },
    'Nessuna email salvata',
    'inviare mail',
  ],
  [
    'a contact with a text shows it',
    { type: BoxType.WEBSITE, fieldText: 'Sito', value: 'https://b.it' },
    'Sito',
    'navigare a  Sito',
  ],
])('%s', (_, props, name, hint) => {
  const press = jest.fn();
  render(<ContactBox {...props} callType="agency" onPress={press} />);
  const box = screen.getByRole('button', { name });
  expect(box.getAttribute('aria-description')).toBe(`Questo bottone permette di  ${hint}`);
  fireEvent.click(box);
  expect(press).toHaveBeenCalledWith(props.type, props.value, 'agency');
});

test("an inactive service can be pressed and passes on its props; a loading one can't be pressed", () => {
  const press = jest.fn();
  const { rerender } = render(<ServiceCard onPress={press} screen="Medicine" title="Medico" type={0} />);
  fireEvent.click(screen.getByRole('button'));
  expect(press.mock.calls).toEqual([[{ title: 'Medico', screen: 'Medicine', type: 0 }]]);
  rerender(<ServiceCard onLoad onPress={press} title="Medico" />);
  fireEvent.click(screen.getByRole('button'));
  expect(press).toHaveBeenCalledTimes(1);
});

test.each<[ComponentProps<typeof CardInfo>, string[]]>([
  [{ description: '1.234,56' }, ['Premio', '1.234,56 €']],
  [{ description: '12,345', noMoneyCurrency: true }, ['Premio', '12,345']],
  [{ description: 'x', descriptions: ['10,00', 'N/d'], noMoneyCurrency: true }, ['Premio', '10,00 €', 'N/d']],
  [{ description: 'x', descriptions: [] }, ['Premio', 'x']],
  [{ description: null }, ['Premio']],
  [{ description: 'x', onLoadError: true }, []],
  [{ description: 'x', onLoad: true, onLoadError: true }, ['']],
])('a card with the values %j shows them in the right format', (props, shown) => {
  const { container } = render(<CardInfo {...props} title="Premio" />);
  const texts = Array.from(container.querySelectorAll('[dir=auto]'), ({ textContent }) => textContent);
  expect(texts).toEqual(shown.filter(Boolean));
  expect(container.childElementCount).toBe(shown.length > 0 ? 1 : 0);
});

test.each(['10,00', '10,00 €', '€ 10,00 €'])(
  'the amount "%s" is read as a whole, with one euro sign',
  (euro) => {
    render(<GradientAmountBox colors={['#fff', '#000']} euro={euro} title="Premio" />);
    expect(screen.getByRole('group').getAttribute('aria-label')).toBe('Premio 10,00 €   ');
  },
);

test('only the field copied last is marked', async () => {
  const write = jest.fn();
  Object.assign(navigator, { clipboard: { writeText: write } });
  const mark = (name: string) =>
    screen.getByRole('button', { name }).querySelector('[flood-color]')?.getAttribute('flood-color');

  render(
    <>
      <CopyField field="IT60" label="IBAN" />
      <CopyField field="Corvena" label="Intestatario" />
    </>,
  );
  for (const name of ['IBAN', 'Intestatario']) {
    await act(async () => fireEvent.click(screen.getByRole('button', { name })));
  }
  expect(write.mock.calls).toEqual([['IT60'], ['Corvena']]);
  expect([mark('IBAN'), mark('Intestatario')]).toEqual([colors.yellow, colors.blue_web]);
});

test('a check row reports its id, also 0', () => {
  const press = jest.fn();
  render(<CheckRow description="Notifiche" id={0} isChecked isRefused onPress={press} />);
  fireEvent.click(screen.getByText('Notifiche'));
  expect(press).toHaveBeenCalledWith(0);
});
