import { act, render, screen, within } from '@testing-library/react';
import { Dimensions } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { BetweenBars } from '@/platform/window/systemBars';
import { Text } from '@/ui/text/Text';
import { TooltipsFactory } from './steps/tooltipsFactory';
import { TooltipAnchor } from './TooltipAnchor';

jest.mock('@/platform/window/overlay', () => jest.requireActual('../../platform/window/overlay.tsx'));
jest.mock('@/platform/window/systemBars', () =>
  jest.requireActual('../../platform/window/systemBars.android.tsx'),
);
jest.mock('react-native-safe-area-context', () => ({
  ...jest.requireActual('react-native-safe-area-context'),
  ...jest.requireActual('react-native-safe-area-context/jest/mock').default,
  initialWindowMetrics: {
    frame: { x: 0, y: 0, width: 390, height: 844 },
    insets: { top: 48, right: 0, bottom: 48, left: 0 },
  },
}));

const { tooltipProps } = TooltipsFactory.createTooltip('homeTutorialMenuStep')(false);

/** Distance of an element from the top of the screen, added up from the styles of its parents. */
const topOf = (element: Element | null): number => {
  if (!element) return 0;
  const { top, marginTop } = getComputedStyle(element);
  return (parseFloat(top) || 0) + (parseFloat(marginTop) || 0) + topOf(element.parentElement);
};

test.each([
  ['reaches behind the bars', 48, 300],
  ['begins below the status bar', 0, 252],
])("the tour highlights the right place if Android's window %s", async (_, inset, top) => {
  jest.useFakeTimers();
  jest.spyOn(Dimensions, 'get').mockReturnValue({ width: 390, height: 844, scale: 1, fontScale: 1 });
  const rect = { left: 16, top, width: 100, height: 40 } as DOMRect;
  jest.spyOn(Element.prototype, 'getBoundingClientRect').mockReturnValue(rect);
  render(
    <SafeAreaInsetsContext value={{ top: inset, right: 0, bottom: inset, left: 0 }}>
      <BetweenBars>
        <TooltipAnchor
          content={null}
          isVisible
          label=""
          onClose={jest.fn()}
          step="homeTutorialMenuStep"
          tooltipProps={tooltipProps}
        >
          <Text>Menu</Text>
        </TooltipAnchor>
      </BetweenBars>
    </SafeAreaInsetsContext>,
  );
  await act(() => jest.advanceTimersByTimeAsync(500));
  expect(topOf(within(screen.getByRole('dialog')).getByText('Menu'))).toBe(300);
});
