import { act, renderHook } from '@testing-library/react';
import { StyleSheet, type TextLayoutEvent } from 'react-native';
import type * as Phone from './fittingText';

const { useFittingText } = jest.requireActual<typeof Phone>('./fittingText.ts');

test.each([
  [['Carrozzerie ', 'convenzionate'], 16],
  [['Check-', 'up'], 16],
  [['La ', 'Preventivato', 're online'], 16 * (12 / 14)],
])('a title of 16 points with the lines %j gets the size %d', (texts, size) => {
  const { result } = renderHook(() => useFittingText({ fontSize: 16 }));
  const lines = texts.map((text) => ({ text }));
  act(() => result.current.onTextLayout?.({ nativeEvent: { lines } } as TextLayoutEvent));
  expect(StyleSheet.flatten(result.current.style)?.fontSize).toBeCloseTo(size);
});
