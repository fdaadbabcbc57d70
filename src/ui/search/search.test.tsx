import { fireEvent, screen } from '@testing-library/react';
import { useState } from 'react';
import { renderScreens } from '@/core/navigation/testing';
import { Search } from './Search';
import { splitAtMatches } from './matches';
import { SearchFieldButton } from './SearchFieldButton';
import { SearchBarType } from './searchProps';

const places = ['Milano', 'Milano', 'Verona', 'Roma'].map((label) => ({ label, value: label }));
const happened: unknown[] = [];

/** Two fields with the same text; the search screen is open for the first. */
const Form = () => {
  const [text, setText] = useState('');
  return (
    <>
      <SearchFieldButton
        placeholder="Luogo"
        type={SearchBarType.location}
        data={places.filter(({ label }) => label.toLowerCase().includes(text))}
        onChangeCallback={setText}
        onCancelIconPressedCallback={(type) => happened.push(['cleared', type])}
        itemSelection={({ label }, type) => happened.push([label, type, text])}
      />
      <SearchFieldButton placeholder="Agente" data={[{ label: `Agente ${text}`, value: '1' }]} />
      <SearchFieldButton placeholder="Spento" disabled />
    </>
  );
};

beforeEach(() => {
  happened.length = 0;
  renderScreens({ Form, Search });
});

const press = (name: string) => fireEvent.click(screen.getByRole('button', { name }));
const field = () => screen.getByRole<HTMLInputElement>('textbox', { name: 'Luogo' });
const type = (value: string) => fireEvent.change(field(), { target: { value } });

test("the search screen shows its own caller's suggestions, and calls its latest handler", () => {
  press('Luogo');
  type('ro');
  expect(screen.queryByText('Milano')).toBeNull();
  expect(screen.queryByText('Agente ro')).toBeNull();

  const row = screen.getByRole('button', { name: 'Roma' });
  fireEvent.click(row);
  fireEvent.click(row);
  expect(happened).toEqual([['Roma', SearchBarType.location, 'ro']]);
});

test('the clear button empties the field and reports the type of the search', () => {
  press('Luogo');
  type('ro');
  press('Cancella');
  expect(field().value).toBe('');
  expect(happened).toEqual([['cleared', SearchBarType.location]]);
});

test("a disabled field doesn't open the search", () => {
  press('Spento');
  expect(screen.queryByRole('textbox')).toBeNull();
});

test.each([
  ['Verona', 'VER', ['', 'Ver', 'ona']],
  ['Aosta Aosta', 'aosta', ['', 'Aosta', ' ', 'Aosta', '']],
  ['Bar (centro)', '(c', ['Bar ', '(c', 'entro)']],
  ["Reggio nell'Emilia", 'l’e', ['Reggio nel', "l'E", 'milia']],
  ['Roma', '', ['Roma']],
])('in "%s" the searched "%s" is highlighted', (label, searched, pieces) => {
  expect(splitAtMatches(label, searched)).toEqual(pieces);
});
