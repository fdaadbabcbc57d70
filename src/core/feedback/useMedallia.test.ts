import { renderHook } from '@testing-library/react';
import { mockStore } from '@/core/testing';
import { survey } from '@/platform/thirdParty/survey';
import { useMedallia } from './useMedallia';

jest.mock('@/platform/thirdParty/survey');

test('a submitted form calls the last callback, until the screen unmounts', () => {
  let submit = () => {};
  const stop = jest.fn();
  jest.mocked(survey.onSubmitted).mockImplementation((listener) => {
    submit = listener;
    return stop;
  });
  const { result, unmount } = renderHook(useMedallia, { wrapper: mockStore({}).wrapper });
  const [, setOnSubmitted] = result.current;
  const [first, last] = [jest.fn(), jest.fn()];
  setOnSubmitted(first);
  setOnSubmitted(last);
  submit();

  expect(survey.onSubmitted).toHaveBeenCalledTimes(1);
  expect(first).not.toHaveBeenCalled();
  expect(last).toHaveBeenCalledTimes(1);
  unmount();
  expect(stop).toHaveBeenCalled();
});
