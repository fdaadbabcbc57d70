import { fireEvent, screen } from '@testing-library/react';
import * as phone from '@/platform/files';
import * as pickers from '@/platform/pickers';
import { canPress, openChange, press } from '../testing';
import { RedemptionEmployee } from './RedemptionEmployee';

jest.mock('@/platform/files');
jest.mock('@/platform/pickers');
jest.useFakeTimers();

const AMOUNT = 'Importo al lordo delle imposte';

const type = (name: string, value: string) =>
  fireEvent.change(screen.getByLabelText(name), { target: { value } });

test('a part asks for its amount, which goes with each choice, and is seen to be gone', async () => {
  jest.mocked(phone.readBase64).mockResolvedValue('Zm90bw==');
  jest
    .mocked(pickers.browseFiles)
    .mockResolvedValue([{ name: 'carta.jpg', type: 'image/jpeg', size: 4, uri: 'carta.jpg' }]);
  const { sentTo } = await openChange('RedemptionEmployee', RedemptionEmployee);
  const choose = async (field: string, label: string) => {
    await press(field);
    await press(label);
    return canPress('Conferma');
  };
  type('IBAN', 'IT60X0542811101000000123456');
  await choose('Allega documento identità del contraente', 'Sfoglia');
  await choose('Attività lavorativa', 'Pensionato');
  expect(await choose('Tipologia di riscatto', 'Parziale')).toBe(false);
  type(AMOUNT, '1500.50');
  expect(canPress('Conferma')).toBe(true);

  expect(await choose('Tipologia di riscatto', 'Parziale')).toBe(false);
  expect(screen.getByLabelText<HTMLInputElement>(AMOUNT).value).toBe('');
  type(AMOUNT, '1500.50');

  expect(await choose('Tipologia di riscatto', 'Totale')).toBe(true);
  await press('Conferma');
  await press('Invia richiesta');
  expect(sentTo('InvioModuloRichiesta')).toEqual([
    expect.objectContaining({
      TipoRichiesta: 'RICHIESTA_RISCATTO',
      Messaggio: ' Tipologia: Totale | Iban: IT60X0542811101000000123456 | AttivitàLavorativa: Pensionato |',
    }),
  ]);
});
