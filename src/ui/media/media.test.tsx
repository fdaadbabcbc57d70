import { act, fireEvent, render, screen } from '@testing-library/react';
import * as alert from '@/platform/alert';
import { composeUri } from '@/platform/composeUri';
import * as pickers from '@/platform/pickers';
import { poseAs } from '@/platform/testing';
import { MediaPickers } from './MediaPickers';

jest.mock('@/platform/alert');
jest.mock('@/platform/pickers');
const showAlert = jest.mocked(alert.showAlert);
const { browseFiles, isAllowed, takePhoto } = jest.mocked(pickers);

const onReceiveDocument = jest.fn();

beforeEach(() => {
  jest.resetAllMocks();
  render(<MediaPickers onReceiveDocument={onReceiveDocument} title="Allega" />);
  press('Allega');
});

const press = (name: string) => fireEvent.click(screen.getByRole('button', { name }));
const pressAndWait = (name: string) => act(async () => press(name));
const isSheetOpen = () => screen.getByRole('dialog').getAttribute('inert') === null;

const pdf = { uri: '/cache/1.pdf', name: 'polizza.pdf', type: 'application/pdf', size: 10_000_000 };

test.each([
  ['of the largest size', {}, 'polizza.pdf'],
  ['that is an e-mail', { type: 'message/rfc822' }, 'polizza.pdf'],
  ['without a type', { type: undefined }, 'polizza.pdf'],
  ['whose name is a path', { name: '../../data\\app/po\u0000lizza\n.pdf' }, 'polizza.pdf'],
  ['whose name is nothing but a path', { name: '../' }, '1.pdf'],
  ['without a name', { name: undefined }, '1.pdf'],
])('a file %s is handed over, and the sheet closes', async (_, file, name) => {
  browseFiles.mockResolvedValue([{ ...pdf, ...file }]);
  await pressAndWait('Sfoglia');
  const { type = '' } = { ...pdf, ...file };
  expect(onReceiveDocument.mock.calls).toEqual([[{ uri: pdf.uri, name, type, size: pdf.size }]]);
  expect(isSheetOpen()).toBe(false);
});

test.each([
  ['a text document', [{ ...pdf, type: 'application/msword' }], 'Tipo di file non supportato'],
  ['a file that is too large', [{ ...pdf, size: 10_000_001 }], "L'allegato supera i 10 MB"],
  ['no file at all', [], 'Si è verificato un errore'],
  ['that the customer wants none', undefined, undefined],
])('the file browser gives %s: the sheet stays', async (_, files, message) => {
  browseFiles.mockResolvedValue(files);
  await pressAndWait('Sfoglia');
  expect(onReceiveDocument).not.toHaveBeenCalled();
  expect(isSheetOpen()).toBe(true);
  expect(showAlert.mock.calls).toEqual(message ? [['Attenzione', expect.stringContaining(message)]] : []);
});

test.each([
  ['withheld', async () => false, ['Vai alle impostazioni', 'No']],
  ['unknown', () => Promise.reject(new Error()), ['Vai alle impostazioni', 'No']],
  ['given', async () => true, undefined],
])('a camera that fails while its permission is %s', async (_, answer, buttons) => {
  takePhoto.mockRejectedValue(new Error('Camera'));
  isAllowed.mockImplementation(answer);
  await pressAndWait('Scatta foto');
  expect(showAlert.mock.calls[0]?.[2]?.map(({ text }) => text)).toEqual(buttons);
});

test.each([
  ['android', 'file:///cache/1.jpg', '/cache/1.jpg'],
  ['ios', 'file:///cache/1.jpg', 'file:///cache/1.jpg'],
  ['ios', '/cache/1.jpg', 'file:///cache/1.jpg'],
] as const)('on %s the file %s is %s', (os, given, composed) => {
  poseAs({ os });
  expect(composeUri(given)).toBe(composed);
});
