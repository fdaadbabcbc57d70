import { screen } from '@testing-library/react';
import { canPress, renderChangeForm, press } from '../testing';
import { CancellationHome } from './CancellationHome';

jest.useFakeTimers();

const NOT_RENEWED = 'Non intendo rinnovare alla scadenza';

test.each([
  ['is the date of a cancellation at the expiry', [NOT_RENEWED], 'Data Effetto 30-06-2027', true],
  [
    'stays the date if the customer then chooses an earlier end, which needs an account',
    [NOT_RENEWED, "Annullamento in corso d'anno"],
    'Data Effetto 30-06-2027',
    false,
  ],
  ['is not the date of an earlier end', ["Annullamento in corso d'anno"], 'Data Effetto -', false],
])('the expiry of a home’s policy %s', async (_, operations, day, isPossible) => {
  await renderChangeForm('CancellationHome', CancellationHome, {
    policy: { expiredDate: '2027-06-30', formattedExpiredDate: '30/06/2027' },
  });
  for (const operation of operations) {
    await press('Operazione');
    await press(operation);
  }
  expect(screen.getByRole('button', { name: day })).toBeTruthy();
  expect(canPress('Conferma')).toBe(isPossible);
  expect(screen.queryByText(/^Rimborso/) === null).toBe(isPossible);
});
