import { act, fireEvent, screen } from '@testing-library/react';
import { navigateTo } from '@/core/navigation/navigator';
import { Screens } from '@/core/navigation/screens';
import { getOpenRoutes, swipeBack } from '@/core/navigation/testing';
import { advanceTimers } from '@/core/workers/testing';
import * as phone from '@/platform/files/files';
import { uploadFileLoading } from '@/requests/actions';
import { renderPensionScreens, press } from '../testing';
import { OpenRequestDetail } from './OpenRequestDetail';
import { OpenRequestSummary } from './OpenRequestSummary';

jest.mock('@/platform/files/files');
jest.useFakeTimers();

const tree = (...IORPNodoAlbero: object[]) => ({ Children: { IORPNodoAlbero } });
const form = (Tag: string) => ({ Tag, TagCode: Tag, DownloadUrl: 'https://fund.example/form' });

/** Each product has a typology of its own name, and every fund has "Riscatto". */
const forms = ({ CodiceContrattoPIP: Tag }: Record<string, unknown>) => ({
  data: {
    Success: true,
    Albero: tree(
      { Tag, TagCode: 'own', ...tree(form('Cambio di linea')) },
      { Tag: 'Riscatto', TagCode: 'common', ...tree(form('Riscatto totale')) },
    ),
  },
});

const openRequest = (insuranceNumber: string, iorpProduct: string) => {
  act(() => navigateTo(Screens.openRequestDetail, { insuranceNumber, iorpProduct }));
  return act(advanceTimers);
};

const choose = async (typology: string, request: string) => {
  await press('Seleziona la tipologia');
  await press(typology);
  await press('Seleziona la richiesta');
  await press(request);
};

const canPress = (name: string) =>
  !screen.getAllByRole<HTMLButtonElement>('button', { name }).at(-1)!.disabled;

test('opening the request for another policy resets it and loads the forms of that fund', async () => {
  const { requestsTo } = renderPensionScreens(
    { OpenRequestDetail, OpenRequestSummary },
    { GetAlberoDocumentiIORP: forms },
  );
  await openRequest('1', '06');
  await choose('06', 'Cambio di linea');
  act(() => navigateTo(Screens.openRequestSummary));

  await openRequest('2', '04R');
  expect(getOpenRoutes()).toEqual(['Home', 'OpenRequestDetail']);
  expect(screen.queryByText('Cambio di linea')).toBeNull();
  await choose('04R', 'Cambio di linea');

  await openRequest('3', '06');
  await choose('06', 'Cambio di linea');
  expect(requestsTo('GetAlberoDocumentiIORP').map((sent) => sent.CodiceContrattoPIP)).toEqual(['06', '04R']);
});

test('a request continues once the form of its typology was uploaded', async () => {
  jest.mocked(phone.readBase64).mockResolvedValue('Zm90bw==');
  const { dispatch, getState } = renderPensionScreens(
    { OpenRequestDetail, OpenRequestSummary },
    {
      GetAlberoDocumentiIORP: forms,
      UploadFile: ({ FileName }) => ({ data: FileName === 'lost.jpg' ? {} : { Id: '7' } }),
    },
  );
  await openRequest('1', '06');
  await choose('06', 'Cambio di linea');
  await press('Seleziona la tipologia');
  await press('Riscatto');
  expect(screen.queryByText('Cambio di linea')).toBeNull();
  expect(canPress('Continua')).toBe(false);

  await press('Seleziona la richiesta');
  await press('Riscatto totale');
  await press('Continua');
  const attach = async (name: string, field: string) => {
    const [upload] = Object.keys(getState().request.uploads);
    const document = { name, type: 'image/jpeg', size: 4, uri: name };
    act(() => void dispatch(uploadFileLoading({ form: upload, field, document })));
    await act(advanceTimers);
    return canPress('Continua');
  };
  expect([
    await attach('lost.jpg', 'module'),
    await attach('extra.jpg', 'extra'),
    await attach('form.jpg', 'module'),
  ]).toEqual([false, false, true]);
  fireEvent.change(screen.getByPlaceholderText('Scrivi qui il tuo messaggio'), { target: { value: ' ' } });
  await press('Continua');
  expect(screen.getByText('Nessuna descrizione inserita')).toBeTruthy();

  act(() => swipeBack());
  expect(getOpenRoutes()).toEqual(['Home', 'OpenRequestDetail']);
  expect(canPress('Continua')).toBe(true);
});

test('changing the request removes its uploaded form, but keeps all other files', async () => {
  jest.mocked(phone.readBase64).mockResolvedValue('Zm90bw==');
  const { dispatch, getState, requestsTo } = renderPensionScreens(
    { OpenRequestDetail, OpenRequestSummary },
    {
      GetAlberoDocumentiIORP: forms,
      UploadFile: { data: { Id: '7' } },
      RemoveFile: { data: { Success: true } },
    },
  );
  await openRequest('1', '06');
  await choose('06', 'Cambio di linea');
  await press('Continua');
  const [form] = Object.keys(getState().request.uploads);
  const attach = (name: string, field: string) =>
    dispatch(uploadFileLoading({ form, field, document: { name, type: 'image/jpeg', size: 4, uri: name } }));
  act(() => {
    attach('form.jpg', 'module');
    attach('extra.jpg', 'extra');
  });
  await act(advanceTimers);

  const goOnWith = async (typology: string, request: string) => {
    await press('Indietro');
    await choose('Riscatto', 'Riscatto totale');
    await choose(typology, request);
    fireEvent.click(screen.getByRole('button', { name: 'Continua' }));
    await act(advanceTimers);
    return getState().request.uploads[form]?.files.map(({ name }) => name);
  };
  expect(await goOnWith('06', 'Cambio di linea')).toEqual(['form.jpg', 'extra.jpg']);
  expect(await goOnWith('Riscatto', 'Riscatto totale')).toEqual(['extra.jpg']);
  expect(requestsTo('RemoveFile')).toMatchObject([{ SessionId: 'S', FileName: 'form.jpg' }]);
  expect(canPress('Continua')).toBe(false);
});

test('a request continues only without the form of another request', async () => {
  jest.mocked(phone.readBase64).mockResolvedValue('Zm90bw==');
  const removals = [{ data: { Success: false } }, { data: { Success: true } }];
  const { dispatch, getState } = renderPensionScreens(
    { OpenRequestDetail, OpenRequestSummary },
    { GetAlberoDocumentiIORP: forms, UploadFile: { data: { Id: '7' } }, RemoveFile: () => removals.shift()! },
  );
  await openRequest('1', '06');
  await choose('06', 'Cambio di linea');
  await press('Continua');
  const [form] = Object.keys(getState().request.uploads);
  const attach = async (name: string) => {
    const document = { name, type: 'image/jpeg', size: 4, uri: name };
    act(() => void dispatch(uploadFileLoading({ form, field: 'module', document })));
    await act(advanceTimers);
  };
  await attach('form.jpg');
  await press('Indietro');
  await choose('Riscatto', 'Riscatto totale');
  fireEvent.click(screen.getByRole('button', { name: 'Continua' }));
  await act(advanceTimers);

  await attach('new.jpg');
  expect(canPress('Continua')).toBe(false);
  fireEvent.click(screen.getByLabelText('Elimina form.jpg'));
  await act(advanceTimers);
  expect(canPress('Continua')).toBe(true);
  await attach('form.jpg');
  expect(canPress('Continua')).toBe(true);
});
