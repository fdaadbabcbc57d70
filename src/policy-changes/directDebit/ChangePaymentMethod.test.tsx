import { fireEvent, screen } from '@testing-library/react';
import { canPress, renderChangeForm, press, pressAll } from '../testing';
import { ChangePaymentMethod } from './ChangePaymentMethod';

jest.useFakeTimers();

const HOLDER = 'Dichiaro di essere titolare o primo intestatario del conto corrente su cui attivare il rid';

test('a customer who is not the holder of the account sends no account', async () => {
  const { requestsTo } = await renderChangeForm('ChangePaymentMethod', ChangePaymentMethod, {
    params: { type: 'adherence' },
  });
  await press(HOLDER);
  for (const name of ['IBAN', 'Banca'])
    fireEvent.change(screen.getByRole('textbox', { name }), { target: { value: 'IT60' } });
  expect(canPress('Conferma')).toBe(true);

  await pressAll(HOLDER, 'Conferma', 'Invia richiesta');
  expect(requestsTo('InvioModuloRichiesta')).toEqual([
    expect.objectContaining({ Messaggio: ' TitolareOPrimoIntestatarioContoCorrente: No |' }),
  ]);
});
