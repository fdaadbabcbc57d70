import { render, screen } from '@testing-library/react';
import { mockDevice } from '@/platform/testing';
import { Text } from './Text';

test.each([
  ['1.1', 11, 22],
  ['2', 15, 24],
])('texts grow with a system font of %s times, up to their limit', (fontScale, plain, title) => {
  mockDevice({ fontScale });
  render(
    <>
      <Text style={{ fontSize: 10 }}>testo</Text>
      <Text maxFontSizeMultiplier={1.2} style={{ fontSize: 20 }}>
        titolo <Text style={{ fontSize: 20 }}>in grassetto</Text>
      </Text>
      <Text allowFontScaling={false} style={{ fontSize: 10 }}>
        fisso
      </Text>
    </>,
  );
  const size = (text: string) => parseFloat(getComputedStyle(screen.getByText(text)).fontSize);
  expect(['testo', 'titolo', 'in grassetto', 'fisso'].map(size)).toEqual([plain, title, title, 10]);
});
