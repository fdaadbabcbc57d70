import { fireEvent, screen } from '@testing-library/react';
import { getOpenRoutes } from '@/core/navigation/testing';
import { attach, canPress, renderChangeForm, press, pressAll } from '../testing';
import { AdditionalPaymentEmployee } from './AdditionalPaymentEmployee';

jest.mock('@/platform/files/files');
jest.mock('@/platform/files/pickers');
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

test('a questionnaire that failed to load is loaded again by its button, and opens', async () => {
  const DOWNLOAD = 'Scarica questionario IBIPS';
  const responses = { GetAlberoDocumentiIORP: { data: { Success: false } as object } };
  const { requestsTo } = await renderChangeForm('AdditionalPaymentEmployee', AdditionalPaymentEmployee, {
    responses,
    screens: { AssetReader: null },
  });
  await pressAll('Ho capito', DOWNLOAD);
  expect(getOpenRoutes()).toEqual(['Home', 'AdditionalPaymentEmployee', 'Error']);

  await press('Ho capito');
  const form = { Tag: 'IBIPS', TagCode: '01B', DownloadUrl: 'https://a.it/1' };
  responses.GetAlberoDocumentiIORP.data = { Success: true, Albero: { Children: { IORPNodoAlbero: [form] } } };
  fireEvent.click(screen.getByText(DOWNLOAD));
  await press(DOWNLOAD);
  expect(getOpenRoutes()).toEqual(['Home', 'AdditionalPaymentEmployee', 'AssetReader']);
  expect(requestsTo('GetAlberoDocumentiIORP')).toHaveLength(3);
});
