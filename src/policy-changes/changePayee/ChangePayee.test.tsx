import { fireEvent, screen } from '@testing-library/react';
import { renderChangeForm, press } from '../testing';
import { ChangePayee } from './ChangePayee';

jest.useFakeTimers();

const KIND = 'Beneficiario caso morte';

test('choosing a type of beneficiary clears the person, also on the screen', async () => {
  await renderChangeForm('ChangePayee', ChangePayee);
  const read = () => [
    ...['Cognome e Nome oppure Denominazione Sociale', 'Codice Fiscale oppure P. Iva'].map(
      (name) => screen.queryByRole<HTMLInputElement>('textbox', { name })?.value,
    ),
    screen.queryByRole('checkbox')?.getAttribute('aria-checked'),
  ];
  const none = [undefined, undefined, undefined];
  const empty = ['', '', 'false'];
  expect(read()).toEqual(none);

  for (const [kind, shown] of [
    ['Individuato', empty],
    ['Individuato', empty],
    ['Generico', none],
    ['Individuato', empty],
  ] as const) {
    await press(KIND);
    await press(kind);
    expect(read()).toEqual(shown);
    if (shown === none) continue;
    screen
      .getAllByRole('textbox')
      .forEach((field) => fireEvent.change(field, { target: { value: 'Orsini' } }));
    await press('Persona esposta politicamente');
    expect(read()).toEqual(['Orsini', 'Orsini', 'true']);
  }
});
