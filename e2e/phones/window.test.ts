import { createElement } from 'react';
import { AppRegistry, DeviceEventEmitter } from 'react-native';
import { mockStore } from '@/core/testing';
import { shell } from '@/platform/shell';
import { FluidLayoutProvider, useFluidLayout } from '@/ui/layout/FluidLayout';
import { loadLayout } from './layout';
import { listViews, send } from './renderer';
import { isAndroid, screen } from './screen';

const { wrapper: Store } = mockStore({ auth: {} });

const layouts: ReturnType<typeof useFluidLayout>[] = [];

const Reader = () => {
  layouts.push(useFluidLayout());
  return null;
};

const Window = () =>
  createElement(Store, null, createElement(FluidLayoutProvider, null, createElement(Reader)));

const settle = () => jest.advanceTimersByTimeAsync(1000);

/** Changes the outermost view, without an event for the window. */
const resizeView = async (width: number, height: number) => {
  const outermost = listViews().find(({ props }) => props.onLayout)!;
  send(outermost, 'topLayout', { layout: { x: 0, y: 0, width, height } });
  await settle();
};

const switchTo = (state: 'active' | 'background') =>
  DeviceEventEmitter.emit('appStateDidChange', { app_state: state });

const { width, height } = screen;

beforeAll(async () => {
  shell.isTablet = true;
  await loadLayout();
  AppRegistry.registerComponent('Window', () => Window);
  AppRegistry.runApplication('Window', { rootTag: 1 as never, initialProps: {} });
  await settle();
});

test.each([
  ['takes half of the screen', width / 2, height, 'half', 'portrait'],
  ['is rotated beside another app', height * 0.46, width, 'half', 'landscape'],
  ['is enlarged', height, width, 'fullscreen', 'landscape'],
  ['is rotated', width, height, 'fullscreen', 'portrait'],
])(
  'on iPads only, the layout follows a window that %s',
  async (_, newWidth, newHeight, windowFormat, orientation) => {
    layouts.length = 0;
    await resizeView(newWidth, newHeight);
    const followed = [{ dimensions: { width: newWidth, height: newHeight }, windowFormat, orientation }];
    expect(layouts).toMatchObject(isAndroid ? [] : followed);
  },
);

test('in the background, the layout stays the same until the customer returns', async () => {
  layouts.length = 0;
  switchTo('background');
  // iPads lay out the app in both orientations for the app switcher.
  await resizeView(height, width);
  await resizeView(width, height);
  await resizeView(width / 2, height);
  expect(layouts).toEqual([]);
  switchTo('active');
  await settle();
  expect(layouts).toMatchObject(isAndroid ? [] : [{ windowFormat: 'half' }]);
});
