import { fireEvent, screen } from '@testing-library/react';
import { canPress, renderChangeForm, press } from '../testing';
import { RecurringPremiumVariation } from './RecurringPremiumVariation';

jest.useFakeTimers({ now: new Date(2026, 2, 5) });

test('a suspended payment requires no premium, whatever was typed before', async () => {
  await renderChangeForm('RecurringPremiumVariationEmployee', RecurringPremiumVariation);
  for (const text of ['Frazionamento', 'Mensile', 'Data effetto variazione']) await press(text);
  fireEvent.click(screen.getByLabelText('venerdì 6 marzo 2026'));
  await press('Sospendi pagamento');

  const premium = screen.getByLabelText<HTMLInputElement>('Nuovo premio per frazionamento');
  const leaveWith = (value: string) => {
    fireEvent.focus(premium);
    fireEvent.change(premium, { target: { value } });
    fireEvent.blur(premium);
    return canPress('Conferma');
  };
  expect(premium.value).toBe('0,00 €');
  expect(['12.3', ''].map(leaveWith)).toEqual([false, true]);
});
