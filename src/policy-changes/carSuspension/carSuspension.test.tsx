import { fireEvent, screen } from '@testing-library/react';
import { canPress, renderChangeForm, press } from '../testing';
import { SuspensionOrReactivation } from './SuspensionOrReactivation';

jest.useFakeTimers({ now: new Date(2026, 2, 5, 10, 30) });

test.each([
  ['venerdì 6 marzo 2026', true],
  ['giovedì 5 marzo 2026', false],
])('a policy can be in force again on %s at 8: %s', async (day, isPossible) => {
  await renderChangeForm('SuspensionOrReactivation', SuspensionOrReactivation, {
    policy: { suspensionDate: '01/02/2026' },
  });
  await press("Seleziona un'ora");
  fireEvent.change(screen.getByLabelText('Ora'), { target: { value: '08:00' } });
  await press('Conferma');
  await press('Seleziona data');
  fireEvent.click(screen.getByLabelText(day));
  expect(canPress('Conferma')).toBe(isPossible);
});
