import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, fireEvent, render, screen } from '@testing-library/react';
import * as files from '@/platform/files/files';
import type { PdfViewProps } from '@/platform/files/PdfView';
import * as sheet from '@/platform/files/share';
import { mockDevice } from '@/platform/testing';
import * as alert from '@/platform/window/alert';
import { AssetReader } from './AssetReader';
import type { AssetReaderParams } from './assetReaderParams';

jest.mock('@/platform/window/alert');
jest.mock('@/platform/files/files');
jest.mock('@/platform/files/share');
jest.mock('@/platform/files/PdfView', () => ({
  PdfView: ({ uri, onLoad, onError }: PdfViewProps) => (
    <img alt="PDF" onError={onError} onLoad={onLoad} src={uri} />
  ),
}));

const showAlert = jest.mocked(alert.showAlert);
const { deleteFile, saveTemporary } = jest.mocked(files);
const share = jest.mocked(sheet.share);

const Stack = createStackNavigator();

const open = (params: Partial<AssetReaderParams>) =>
  render(
    <NavigationContainer>
      <Stack.Navigator>
        <Stack.Screen
          component={AssetReader as never}
          initialParams={{ type: 'url', uri: 'https://a.it/1', title: 'Polizza/AUTO', ...params }}
          name="AssetReader"
        />
      </Stack.Navigator>
    </NavigationContainer>,
  );

const fail = (element: HTMLElement) => act(async () => void fireEvent.error(element));
const press = (name: string) => act(async () => void fireEvent.click(screen.getByRole('button', { name })));

const SHARE = 'Scaricare documento';

/** The button appears once the document has loaded. */
const pressShare = async () => {
  await act(async () => {});
  fireEvent.load(screen.getByRole('img'));
  await press(SHARE);
};

beforeEach(() => {
  jest.resetAllMocks();
  mockDevice({ os: 'android' });
  saveTemporary.mockImplementation(async (_address, name) => `file:///cache/${name}`);
  deleteFile.mockResolvedValue(undefined);
});

test('a document is loaded as an image, then as a PDF; a retry starts with the image', async () => {
  const { unmount } = open({ type: 'base64', uri: 'QQ==' });
  expect(screen.getByRole<HTMLImageElement>('img').src).toBe('data:image/png;base64,QQ==');

  await fail(screen.getByRole('img'));
  const [address] = saveTemporary.mock.calls[0];
  expect(address).toBe('data:application/pdf;base64,QQ==');
  expect(deleteFile).not.toHaveBeenCalled();

  await fail(screen.getByAltText('PDF'));
  expect(deleteFile).toHaveBeenCalledTimes(1);

  await press('Riprova');
  expect(screen.getByRole('img')).toBeTruthy();
  unmount();
});

test.each<['ios' | 'android', Partial<AssetReaderParams>, 'PDF' | 'image']>([
  ['android', {}, 'PDF'],
  ['android', { uri: 'https://a.it/polizza.PDF?v=1' }, 'PDF'],
  ['android', { mimeType: 'application/pdf' }, 'PDF'],
  ['android', { type: 'base64', uri: 'JVBERi0xLjQ=' }, 'PDF'],
  ['ios', {}, 'PDF'],
  ['ios', { uri: 'https://a.it/foto.jpg' }, 'image'],
  ['ios', { type: 'base64', uri: 'QQ==', mimeType: 'image/png' }, 'image'],
])('on %s, %j opens as %s', async (os, params, view) => {
  mockDevice({ os });
  open(params);
  await act(async () => {});
  expect(Boolean(screen.queryByAltText('PDF'))).toBe(view === 'PDF');
});

test('on an iPhone, a document that is no PDF is shown and shared as an image', async () => {
  mockDevice({ os: 'ios' });
  open({});
  await act(async () => {});
  await fail(screen.getByAltText('PDF'));
  await pressShare();
  expect(share.mock.calls[0][0]).toMatchObject({ name: 'polizza_auto.png', type: 'image/png' });
  await fail(screen.getByRole('img'));
  expect(screen.getByText('Riprova')).toBeTruthy();
});

test('a PDF that cannot be downloaded is not tried as an image', async () => {
  saveTemporary.mockRejectedValue(new Error());
  open({ uri: 'https://a.it/polizza.pdf' });
  await act(async () => {});
  expect(screen.getByText('Riprova')).toBeTruthy();
});

test('until a document has loaded, also after the timeout of its image, a spinner replaces the share button', async () => {
  jest.useFakeTimers();
  const isLoading = () => {
    const canShare = Boolean(screen.queryByRole('button', { name: SHARE }));
    expect(canShare).toBe(!screen.queryByRole('progressbar'));
    return !canShare;
  };
  const { unmount } = open({ uri: 'https://a.it/foto.jpg' });
  expect(isLoading()).toBe(true);

  await act(() => jest.advanceTimersByTimeAsync(60_000));
  expect(isLoading()).toBe(true);
  fireEvent.load(screen.getByAltText('PDF'));
  expect(isLoading()).toBe(false);
  unmount();
  jest.useRealTimers();
});

test('the temporary file is deleted after sharing, also after an error, which can be retried', async () => {
  open({});
  share.mockRejectedValueOnce(new Error());
  await pressShare();
  const name = 'polizza_auto.pdf';
  const shared = { url: `file:///cache/${name}`, name, type: 'application/pdf' };
  expect(share.mock.calls).toEqual([[shared]]);
  expect(deleteFile.mock.calls).toEqual([[shared.url]]);

  const [, message, buttons] = showAlert.mock.calls[0];
  expect(message).toBe('Si è verificato un errore durante il download del file.');
  await act(async () => buttons?.[0].onPress?.());
  expect(share).toHaveBeenCalledTimes(2);
  expect(deleteFile).toHaveBeenCalledTimes(2);
  expect(showAlert).toHaveBeenCalledTimes(1);
});

test.each<[string, () => Promise<string>]>([
  ['succeeds', async () => 'file:///cache/polizza.pdf'],
  ['fails', async () => Promise.reject(new Error())],
])('a download that %s after unmounting opens neither the share sheet nor an alert', async (_, download) => {
  const { unmount } = open({});
  let finish: () => void;
  saveTemporary.mockReturnValueOnce(new Promise<void>((done) => (finish = done)).then(download));
  await pressShare();
  unmount();
  await act(async () => finish());
  expect(share).not.toHaveBeenCalled();
  expect(showAlert).not.toHaveBeenCalled();
});

test('the close button and the back button both call `onBackPress`', async () => {
  const onBackPress = jest.fn();
  open({ onBackPress });
  await act(async () => {});
  fireEvent.keyDown(document, { key: 'Escape' });
  fireEvent.click(screen.getByRole('button', { name: 'Chiudi' }));
  expect(onBackPress).toHaveBeenCalledTimes(2);
});
