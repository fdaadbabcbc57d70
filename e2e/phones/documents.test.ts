import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { createElement } from 'react';
import { AppRegistry } from 'react-native';
import { navigateBack, navigateTo, setNavigator } from '@/core/navigation/navigator';
import { open } from '@/platform/links';
import { PdfDocument } from '@/ui/documents/PdfDocument';
import { loadLayout } from './layout';
import { params } from './params';
import { listViews, send } from './renderer';
import { isAndroid } from './screen';

jest.mock('@/platform/files', () => ({
  deleteFile: async () => {},
  saveTemporary: async () => 'file:///cache/opened/1.pdf',
}));
jest.mock('@/platform/links', () => ({ open: jest.fn() }));

const Stack = createStackNavigator();
const Policy = () => null;
const Document = () =>
  createElement(PdfDocument, { uri: 'https://a.it/1', onLoad() {}, onError() {}, onReject() {} });

const App = () => {
  const screens = [
    createElement(Stack.Screen, { key: 1, name: 'Insurance', component: Policy }),
    createElement(Stack.Screen, { key: 2, name: 'AssetReader', component: Document }),
  ];
  const navigator = createElement(Stack.Navigator, null, screens);
  return createElement(NavigationContainer, { ref: setNavigator } as never, navigator);
};

const settle = () => jest.advanceTimersByTimeAsync(1000);
const find = (name: string) => listViews().filter((view) => view.name === name);

beforeAll(async () => {
  await loadLayout();
  AppRegistry.registerComponent('App', () => App);
  AppRegistry.runApplication('App', { rootTag: 1 as never, initialProps: {} });
  await settle();
  navigateTo('AssetReader', params.AssetReader);
  await settle();
});

test('a link in a PDF opens outside the app, unless it would open a screen of an app', async () => {
  const [pdf] = find('RNPDFPdfView');
  const links = ['https://a.it/?a=1', 'mailto:anna@esempio.it', 'cvn://login', 'file:///cache/1'];
  links.forEach((link) => send(pdf, 'topChange', { message: `linkPressed|${link}` }));
  await settle();
  expect(jest.mocked(open).mock.calls.flat()).toEqual(links.slice(0, 2));
});

test('while its screen animates out, a PDF stays on iPhones, but not on Android, which would load it again', async () => {
  const { NativeAnimatedModule } = Reflect.get(globalThis, 'nativeModuleProxy');
  NativeAnimatedModule.startAnimatingNode = () => {};
  navigateBack();
  await settle();
  expect(find('RNSScreen')).toHaveLength(2);
  expect(find('RNPDFPdfView')).toHaveLength(isAndroid ? 0 : 1);
});
