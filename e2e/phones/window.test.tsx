/*
 * Mounts a page and an open sheet within the window and layout providers, then checks what the
 * layout hook returns as sizes, app states and insets are sent to the native views. The tree is
 * rendered once for all tests, so size, tablet flag and app state carry over and the tests depend
 * on their order. Page adds the current layout to a shared array on each render, and the array is
 * emptied before each test, so it shows the number of renders as well as their values.
 */
import { DeviceEventEmitter } from 'react-native';
import { mockStore } from '@/core/testing';
import { shell } from '@/platform/shell';
import { AppWindow } from '@/platform/window/systemBars';
import { FluidLayoutProvider, useFluidLayout } from '@/ui/layout/FluidLayout';
import { BottomSheet } from '@/ui/pickers/BottomSheet';
import { Text } from '@/ui/text/Text';
import { textOf } from './layout';
import { onIphones } from './platformTests';
import { render, wait } from './render';
import { frameOf, listViews, send } from './renderer';
import { screen } from './screen';

// As on an iPhone that has started the app in the background.
jest.mock('react-native-safe-area-context', () => ({
  ...jest.requireActual('react-native-safe-area-context'),
  initialWindowMetrics: null,
}));

const { wrapper: Store } = mockStore({ auth: {} });

const layouts: ReturnType<typeof useFluidLayout>[] = [];

const Page = () => {
  layouts.push(useFluidLayout());
  return <Text>Pagina</Text>;
};

/** Changes the outermost view, without an event for the window. */
const resizeView = async (width: number, height: number) => {
  // The first listed view with an onLayout handler is taken as the outermost one. The event goes
  // straight to it, and the wait lets the resulting render finish before a test reads the layouts.
  const outermost = listViews().find(({ props }) => props.onLayout)!;
  send(outermost, 'topLayout', { layout: { x: 0, y: 0, width, height } });
  await wait();
};

const switchTo = (state: 'active' | 'background') =>
  DeviceEventEmitter.emit('appStateDidChange', { app_state: state });

const { width, height } = screen;

beforeAll(async () => {
  shell.isTablet = true;
  await render(
    <AppWindow>
      <Store>
        <FluidLayoutProvider>
          <Page />
          <BottomSheet isVisible>
            <Text>Foglio</Text>
          </BottomSheet>
        </FluidLayoutProvider>
      </Store>
    </AppWindow>,
  );
});

beforeEach(() => layouts.splice(0));

onIphones.each([
  ['takes half of the screen', width / 2, height, 'half', 'portrait'],
  ['is rotated beside another app', height * 0.46, width, 'half', 'landscape'],
  ['is enlarged', height, width, 'fullscreen', 'landscape'],
  ['is rotated', width, height, 'fullscreen', 'portrait'],
])(
  'on iPads, the layout follows a window that %s',
  async (_, newWidth, newHeight, windowFormat, orientation) => {
    await resizeView(newWidth, newHeight);
    const dimensions = { width: newWidth, height: newHeight };
    // An array in toMatchObject must also match in length, so one resize may cause only one render
    // of the page, with size, format and orientation already in agreement.
    expect(layouts).toMatchObject([{ dimensions, windowFormat, orientation }]);
  },
);

onIphones('in the background, the layout stays the same until the customer returns', async () => {
  switchTo('background');
  // iPads lay out the app in both orientations for the app switcher.
  await resizeView(height, width);
  await resizeView(width, height);
  await resizeView(width / 2, height);
  // None of the three sizes sent so far may have rendered the page, not even the last one, which
  // differs from the size before the app left the foreground.
  expect(layouts).toEqual([]);
  switchTo('active');
  await wait();
  // The return brings a single render with the last size, half the width. The rotated size is
  // never passed on.
  expect(layouts).toMatchObject([{ windowFormat: 'half' }]);
});

onIphones(
  'pages and sheets leave room for the clock and the camera beside them on an unfolded iPhone',
  async () => {
    shell.isTablet = false;
    await resizeView(600, 800);
    const insets = { top: 0, right: 60, bottom: 20, left: 0 };
    listViews()
      .filter(({ name }) => name === 'RNCSafeAreaProvider')
      .forEach((view) => send(view, 'topInsetsChange', { insets }));
    await wait();
    // The right inset is taken off the width, 600 - 60 = 540, while the bottom inset of 20 leaves
    // the height at 800.
    expect(layouts.at(-1)).toMatchObject({ dimensions: { width: 540, height: 800 }, isTabletView: false });

    const texts = listViews().filter(({ name }) => name === 'RCTText');
    // The resize above is only an event, so the frames still follow the test screen: its width
    // less the inset of 60, and not 540.
    expect(texts.map((view) => [textOf(view), frameOf(view).width])).toEqual([
      ['Pagina', width - 60],
      ['Foglio', width - 60],
    ]);
  },
);
