import { getMemoizedComponentStyles } from './memoizedStyles';

const setUp = () => {
  const build = jest.fn((isTablet: boolean, options?: { insets: { top: number } }) => ({
    page: { padding: isTablet ? 32 : 16, marginTop: options?.insets.top ?? 0 },
  }));
  return { build, getStyles: getMemoizedComponentStyles(build) };
};

test('a sheet is built once for each layout and once for each change of its options', () => {
  const { build, getStyles } = setUp();

  expect(getStyles(false)).toBe(getStyles(false));
  expect(getStyles(true)).toEqual({ page: { padding: 32, marginTop: 0 } });
  expect(build).toHaveBeenCalledTimes(2);

  const first = getStyles(true, { insets: { top: 10 } });
  expect(getStyles(true, { insets: { top: 10 } })).toBe(first);
  expect(getStyles(true, { insets: { top: 20 } }).page.marginTop).toBe(20);
  expect(getStyles(true).page.marginTop).toBe(0);
  expect(build).toHaveBeenCalledTimes(5);
});

test('after a change of layout and back, the sheet has the current options', () => {
  const { getStyles } = setUp();

  getStyles(true, { insets: { top: 0 } });
  getStyles(false, { insets: { top: 44 } });

  expect(getStyles(true, { insets: { top: 44 } }).page.marginTop).toBe(44);
});
