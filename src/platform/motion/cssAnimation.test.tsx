import { render, screen } from '@testing-library/react';
import { Animated } from 'react-native';
import { cssAnimation } from './cssAnimation';

test('an animated element moves, too', () => {
  render(<Animated.View style={cssAnimation({ from: { opacity: 0 } })} testID="sheet" />);
  expect(getComputedStyle(screen.getByTestId('sheet')).animationName).not.toBe('');
});
