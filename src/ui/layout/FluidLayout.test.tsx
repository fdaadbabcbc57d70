import { act, render } from '@testing-library/react';
import { mockStore } from '@/core/testing';
import { mockDevice } from '@/platform/testing';
import { FluidLayoutProvider, useFluidLayout } from './FluidLayout';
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
  ['tablet', 'true', true],
  ['phone', 'false', false],
])('a %s follows the size of the window, and keeps its own layout', (_, tablet, isTabletView) => {
  mockDevice({ os: 'android', tablet });
  const layouts: ReturnType<typeof useFluidLayout>[] = [];
  const Reader = () => {
    layouts.push(useFluidLayout());
    return null;
  };
  resize(360, 800);
  render(
    <FluidLayoutProvider>
      <Reader />
    </FluidLayoutProvider>,
    mockStore({ auth: {} }),
  );
  resize(720, 800);
  resize(720, 800);
  resize(800, 720);
  expect(layouts).toMatchObject([
    { orientation: 'portrait', dimensions: { width: 360, height: 800 }, isTabletView, isFontScaling: false },
    { orientation: 'portrait', dimensions: { width: 720, height: 800 }, isTabletView },
    { orientation: 'landscape', dimensions: { width: 800, height: 720 }, isTabletView },
  ]);
});
