import { act, render, screen } from '@testing-library/react';
import { Text } from 'react-native';
import { mockStore } from '@/core/testing';
import { mockDevice } from '@/platform/testing';
import { CardGrid } from './CardGrid';
import { FluidLayoutProvider } from './FluidLayout';

test.each([
  ['an upright iPad', 'true', 768, 360],
  ['a narrow window of an iPad', 'true', 480, 448],
  ['an unfolded phone', 'false', 768, 736],
])('on %s, the cards have their width', (_, tablet, clientWidth, width) => {
  mockDevice({ os: 'ios', tablet });
  Object.defineProperties(document.documentElement, {
    clientWidth: { value: clientWidth, configurable: true },
    clientHeight: { value: 1024, configurable: true },
  });
  act(() => void window.dispatchEvent(new Event('resize')));
  render(
    <FluidLayoutProvider>
      <CardGrid>
        <Text>Polizza</Text>
      </CardGrid>
    </FluidLayoutProvider>,
    mockStore({ auth: {} }),
  );
  expect(screen.getByText('Polizza').parentElement!.style.width).toBe(`${width}px`);
});
