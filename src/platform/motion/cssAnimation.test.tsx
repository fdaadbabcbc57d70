import { render, screen } from '@testing-library/react';
import { Animated } from 'react-native';
import { cssAnimation } from './cssAnimation';

test('the animation also works on an Animated.View', () => {
  render(<Animated.View style={cssAnimation({ from: { opacity: 0 } })} testID="sheet" />);
  expect(getComputedStyle(screen.getByTestId('sheet')).animationName).not.toBe('');
});
