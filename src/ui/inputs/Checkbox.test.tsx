import { render, screen } from '@testing-library/react';
import { colors } from '@/ui/theme';
import { Checkbox } from './Checkbox';

/** Accepts "#rrggbb" and "rgb(…)". */
const luminanceOf = (color: string) => {
  const parts = color.startsWith('#')
    ? color.match(/\w\w/g)!.map((part) => parseInt(part, 16))
    : color.match(/[\d.]+/g)!;
  const [red, green, blue] = parts.map((part) => {
    const share = Number(part) / 255;
    return share <= 0.04 ? share / 12.92 : ((share + 0.055) / 1.055) ** 2.4;
  });
  return 0.2126 * red + 0.7152 * green + 0.0722 * blue;
};

const contrast = (one: string, other: string) => {
  const [dark, light] = [one, other].map(luminanceOf).sort((a, b) => a - b);
  return (light + 0.05) / (dark + 0.05);
};

test.each([
  ['light', colors.white],
  ['light', colors.bk3],
  ['dark', colors.blue_web],
  ['dark', colors.blue_corvena],
] as const)(
  'on the %s background %s, the checkbox and its description have enough contrast',
  (ground, color) => {
    render(<Checkbox description="Sospendi pagamento" background={ground} />);
    const box = getComputedStyle(screen.getByRole('checkbox').firstElementChild!);
    const description = getComputedStyle(screen.getByText('Sospendi pagamento'));
    expect(
      Math.max(contrast(box.borderTopColor, color), contrast(box.backgroundColor, color)),
    ).toBeGreaterThan(3);
    expect(contrast(description.color, color)).toBeGreaterThan(3);
  },
);
