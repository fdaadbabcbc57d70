import { act, fireEvent, render, screen } from '@testing-library/react';
import { deleteFile } from '@/platform/files/files';
import * as pickers from '@/platform/files/pickers';
import * as alert from '@/platform/window/alert';
import { MediaPickers } from './MediaPickers';

jest.mock('@/platform/window/alert');
jest.mock('@/platform/files/files');
jest.mock('@/platform/files/pickers');
const showAlert = jest.mocked(alert.showAlert);
const { browseFiles, choosePhoto, isCameraAllowed, takePhoto } = jest.mocked(pickers);

const onReceiveDocument = jest.fn();

let form: ReturnType<typeof render>;

beforeEach(() => {
  jest.resetAllMocks();
  form = render(<MediaPickers onReceiveDocument={onReceiveDocument} title="Allega" />);
  press('Allega');
});

const press = (name: string) => fireEvent.click(screen.getByRole('button', { name }));
const pressAndWait = (name: string) => act(async () => press(name));
const isSheetOpen = () => screen.getByRole('dialog').getAttribute('inert') === null;

const pdf = { uri: '/cache/1.pdf', name: 'polizza.pdf', type: 'application/pdf', size: 10_000_000 };

test.each([
  ['of the largest size', {}, 'polizza.pdf'],
  ['that is an e-mail', { type: 'message/rfc822' }, 'polizza.pdf'],
  ['without a type', { type: '' }, 'polizza.pdf'],
  ['whose name is a path', { name: '../\u2028../data\\app/po\u0000lizza\n.pdf' }, 'polizza.pdf'],
  ['whose name is nothing but a path', { name: '../' }, '1.pdf'],
  ['without a name', { name: '' }, '1.pdf'],
])('a file %s is passed on, and the sheet closes', async (_, file, name) => {
  browseFiles.mockResolvedValue([{ ...pdf, ...file }]);
  await pressAndWait('Sfoglia');
  expect(onReceiveDocument.mock.calls).toEqual([[{ ...pdf, ...file, name }]]);
  expect(deleteFile).not.toHaveBeenCalled();
  expect(isSheetOpen()).toBe(false);
});

test.each([
  ['a text document', [{ ...pdf, type: 'application/msword' }], 'Tipo di file non supportato'],
  ['a file that is too large', [{ ...pdf, size: 10_000_001 }], "L'allegato supera i 10 MB"],
  ['no file at all', [], 'Si è verificato un errore'],
  ['nothing, as the customer cancelled', undefined, undefined],
])(
  'the file browser returns %s: the copy is deleted, and the sheet stays open',
  async (_, files, message) => {
    browseFiles.mockResolvedValue(files);
    await pressAndWait('Sfoglia');
    expect(onReceiveDocument).not.toHaveBeenCalled();
    expect(jest.mocked(deleteFile).mock.calls).toEqual((files ?? []).map(({ uri }) => [uri]));
    expect(isSheetOpen()).toBe(true);
    expect(showAlert.mock.calls).toEqual(message ? [['Attenzione', expect.stringContaining(message)]] : []);
  },
);

test.each([
  ['denied', async () => false, ['Vai alle impostazioni', 'No']],
  ['unknown', () => Promise.reject(new Error()), ['Vai alle impostazioni', 'No']],
  ['granted', async () => true, undefined],
])('a camera error leads to the right alert if the permission is %s', async (_, check, buttons) => {
  takePhoto.mockRejectedValue(new Error('Camera'));
  isCameraAllowed.mockImplementation(check);
  await pressAndWait('Scatta foto');
  expect(showAlert.mock.calls[0]?.[2]?.map(({ text }) => text)).toEqual(buttons);
});

test.each([
  ['Libreria foto', choosePhoto],
  ['Sfoglia', browseFiles],
])('an error of "%s" shows an error, not the permission alert', async (source, open) => {
  open.mockRejectedValue(new Error('Offline'));
  isCameraAllowed.mockResolvedValue(false);
  await pressAndWait(source);
  expect(showAlert.mock.calls).toEqual([
    ['Attenzione', expect.stringContaining('Si è verificato un errore')],
  ]);
});

test('a photo is passed to the latest handler of the form', async () => {
  let finish = (_photos: [typeof pdf]) => {};
  takePhoto.mockReturnValue(new Promise((resolve) => (finish = resolve)));
  await pressAndWait('Scatta foto');
  const onLaterDocument = jest.fn();
  form.rerender(<MediaPickers onReceiveDocument={onLaterDocument} title="Allega" />);
  await act(async () => finish([pdf]));
  expect(onLaterDocument).toHaveBeenCalledWith(pdf);
});

test('only the first of several quick presses opens a picker', async () => {
  let leave = () => {};
  takePhoto.mockReturnValueOnce(new Promise((resolve) => (leave = () => resolve(undefined))));
  await pressAndWait('Scatta foto');
  await pressAndWait('Scatta foto');
  await pressAndWait('Libreria foto');
  expect([takePhoto.mock.calls.length, choosePhoto.mock.calls.length]).toEqual([1, 0]);
  await act(async () => leave());
  await pressAndWait('Libreria foto');
  expect(choosePhoto).toHaveBeenCalledTimes(1);
});

test('a file that arrives after its form has closed is deleted, without an alert', async () => {
  let finish = (_files: [typeof pdf]) => {};
  browseFiles.mockReturnValue(new Promise((resolve) => (finish = resolve)));
  await pressAndWait('Sfoglia');
  form.unmount();
  await act(async () => finish([pdf]));
  expect(deleteFile).toHaveBeenCalledWith(pdf.uri);
  expect(onReceiveDocument).not.toHaveBeenCalled();
  expect(showAlert).not.toHaveBeenCalled();
});
