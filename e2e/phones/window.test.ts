import { createElement } from 'react';
import { AppRegistry } from 'react-native';
import { mockStore } from '@/core/testing';
import { shell } from '@/platform/shell';
import { FluidLayoutProvider, useFluidLayout } from '@/ui/layout/FluidLayout';
import { loadLayout } from './layout';
import { listViews, send } from './renderer';
import { screen } from './screen';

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

test('on iPads only, the layout follows the size of the outermost view', async () => {
  shell.isTablet = true;
  await loadLayout();
  AppRegistry.registerComponent('Window', () => Window);
  AppRegistry.runApplication('Window', { rootTag: 1 as never, initialProps: {} });
  await settle();
  layouts.length = 0;

  const { width, height } = screen;
  await resizeView(width / 2, height);
  await resizeView(height, width);
  const followed = [
    { dimensions: { width: width / 2, height }, windowFormat: 'half', orientation: 'portrait' },
    { dimensions: { width: height, height: width }, windowFormat: 'fullscreen', orientation: 'landscape' },
  ];
  expect(layouts).toMatchObject(process.env.EXPO_OS === 'ios' ? followed : []);
});
