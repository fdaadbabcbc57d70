import { fireEvent, screen } from '@testing-library/react';
import { attach, canPress, renderChangeForm, press, pressAll } from '../testing';
import { AdditionalPaymentEmployee } from './AdditionalPaymentEmployee';

jest.mock('@/platform/files');
jest.mock('@/platform/pickers');
jest.useFakeTimers();

test('the questionnaire is removed when the amount requires the other one', async () => {
  const hasFiles = async (amount: string) => {
    fireEvent.change(screen.getByLabelText('Importo versamento'), { target: { value: amount } });
    await press('Importo versamento');
    return ['questionario.jpg', 'carta.jpg'].map((name) => screen.queryByText(name) !== null);
  };

  await renderChangeForm('AdditionalPaymentEmployee', AdditionalPaymentEmployee);
  await pressAll('Origine dei fondi', 'Vincita', 'Attività lavorativa', 'Pensionato');
  await attach('Carica questionario IBIPS', 'questionario.jpg');
  await attach('Allega documento identità del contraente');
  expect(await hasFiles('14999.99')).toEqual([true, true]);
  expect(canPress('Conferma')).toBe(true);

  expect(await hasFiles('15000')).toEqual([false, true]);
  expect(canPress('Conferma')).toBe(false);

  await attach('Carica questionario IBIPS', 'questionario.jpg');
  expect(await hasFiles('150000')).toEqual([true, true]);
  expect(await hasFiles('1500')).toEqual([false, true]);
});
