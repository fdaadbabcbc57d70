import { navigateBack, navigateTo } from '@/core/navigation/navigator';
import { open } from '@/platform/lifecycle/links';
import { PdfDocument } from '@/ui/documents/PdfDocument';
import { nativeModules } from './nativeModules';
import { params } from './params';
import { wait } from './render';
import { listViews, send } from './renderer';
import { renderScreens } from './renderScreens';
import { isAndroid } from './screen';

jest.mock('@/platform/files/files', () => ({
  deleteFile: async () => {},
  saveTemporary: async () => 'file:///cache/opened/1.pdf',
}));
jest.mock('@/platform/lifecycle/links', () => ({ open: jest.fn() }));

const Document = () => (
  <PdfDocument onError={() => {}} onLoad={() => {}} onReject={() => {}} uri="https://a.it/1" />
);

const find = (name: string) => listViews().filter((view) => view.name === name);

beforeAll(async () => {
  await renderScreens({ Insurance: null, AssetReader: Document });
  navigateTo('AssetReader', params.AssetReader);
  await wait();
});

test('a link in a PDF opens outside the app, unless it would open a screen of an app', async () => {
  const [pdf] = find('RNPDFPdfView');
  const links = ['https://a.it/?a=1', 'mailto:anna@esempio.it', 'cvn://login', 'file:///cache/1'];
  links.forEach((link) => send(pdf, 'topChange', { message: `linkPressed|${link}` }));
  await wait();
  expect(jest.mocked(open).mock.calls.flat()).toEqual(links.slice(0, 2));
});

test('while its screen animates out, a PDF stays on iPhones, but not on Android, which would load it again', async () => {
  nativeModules.NativeAnimatedModule.startAnimatingNode = () => {};
  navigateBack();
  await wait();
  expect(find('RNSScreen')).toHaveLength(2);
  expect(find('RNPDFPdfView')).toHaveLength(isAndroid ? 0 : 1);
});
