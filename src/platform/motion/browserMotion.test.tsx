import { render, screen } from '@testing-library/react';
import { Animated } from 'react-native';
import { browserMotion } from './browserMotion';

test('an animated element moves, too', () => {
  render(<Animated.View style={browserMotion({ from: { opacity: 0 } })} testID="sheet" />);
  expect(getComputedStyle(screen.getByTestId('sheet')).animationName).not.toBe('');
});
