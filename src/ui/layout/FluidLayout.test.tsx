import { act, render } from '@testing-library/react';
import { mockStore } from '@/core/testing';
import { mockDevice } from '@/platform/testing';
import { defaultFluidLayoutContextValue, FluidLayoutProvider, useFluidLayout } from './FluidLayout';
import { calculateWindowFormat, checkIsTabletView } from './windowFormat';

test.each([
  [449, 'small'],
  [450, 'half'],
  [550, 'half'],
  [551, 'medium'],
  [1000, 'fullscreen'],
])('a window of %i on a screen of 1000 is %s', (width, format) => {
  const size = { width, height: 700 };
  expect(calculateWindowFormat({ windowSize: size, screenSize: { width: 1000, height: 700 } })).toBe(format);
});

test.each([
  ['ios', 'portrait', 'fullscreen', false],
  ['android', 'portrait', 'small', true],
  ['ios', 'landscape', 'half', true],
  ['android', 'landscape', 'small', false],
] as const)(
  'a tablet (%s, %s, window "%s") has the tablet layout: %s',
  (os, orientation, windowFormat, expected) => {
    mockDevice({ os });
    expect(checkIsTabletView({ orientation, windowFormat })).toBe(expected);
  },
);

const resize = (clientWidth: number, clientHeight: number) => {
  Object.defineProperties(document.documentElement, {
    clientWidth: { value: clientWidth, configurable: true },
    clientHeight: { value: clientHeight, configurable: true },
  });
  act(() => void window.dispatchEvent(new Event('resize')));
};

test.each([
  ['tablet follows the window', 'true', { width: 1100, height: 800 }, true],
  ['phone keeps its size and layout', 'false', defaultFluidLayoutContextValue.dimensions, false],
])('a rotated %s', (_, tablet, dimensions, isTabletView) => {
  mockDevice({ os: 'ios', tablet });
  let layout!: ReturnType<typeof useFluidLayout>;
  const Reader = () => {
    layout = useFluidLayout();
    return null;
  };
  render(
    <FluidLayoutProvider>
      <Reader />
    </FluidLayoutProvider>,
    mockStore({ auth: {}, mock: {} }),
  );
  resize(800, 1100);
  expect(layout).toMatchObject({ orientation: 'portrait', isTabletView: false, isFontScaling: false });
  resize(1100, 800);
  expect(layout).toMatchObject({ orientation: 'landscape', dimensions, isTabletView });
});
