import { fireEvent, screen } from '@testing-library/react';
import { attach, canPress, renderChangeForm, press } from '../testing';
import { RedemptionEmployee } from './RedemptionEmployee';

jest.mock('@/platform/files/files');
jest.mock('@/platform/files/pickers');
jest.useFakeTimers();

const AMOUNT = 'Importo al lordo delle imposte';

const type = (name: string, value: string) =>
  fireEvent.change(screen.getByLabelText(name), { target: { value } });

test('a partial withdrawal requires an amount, which each choice clears, also on the screen', async () => {
  const { requestsTo } = await renderChangeForm('RedemptionEmployee', RedemptionEmployee);
  const choose = async (field: string, label: string) => {
    await press(field);
    await press(label);
    return canPress('Conferma');
  };
  type('IBAN', 'IT60X0542811101000000123456');
  await attach('Allega documento identità del contraente');
  await choose('Attività lavorativa', 'Pensionato');
  expect(await choose('Tipologia di riscatto', 'Parziale')).toBe(false);
  type(AMOUNT, '1500.50');
  expect(canPress('Conferma')).toBe(true);

  expect(await choose('Tipologia di riscatto', 'Parziale')).toBe(false);
  expect(screen.getByLabelText<HTMLInputElement>(AMOUNT).value).toBe('');
  // On phones, choosing an option doesn't blur the focused input.
  fireEvent.focus(screen.getByLabelText(AMOUNT));
  type(AMOUNT, '1500.5');
  fireEvent.blur(screen.getByLabelText(AMOUNT));
  type(AMOUNT, '1500.50');

  expect(await choose('Tipologia di riscatto', 'Totale')).toBe(true);
  await press('Conferma');
  await press('Invia richiesta');
  expect(requestsTo('InvioModuloRichiesta')).toEqual([
    expect.objectContaining({
      TipoRichiesta: 'RICHIESTA_RISCATTO',
      Messaggio: ' Tipologia: Totale | Iban: IT60X0542811101000000123456 | AttivitàLavorativa: Pensionato |',
    }),
  ]);
});
