import { act, renderHook } from '@testing-library/react';
import type { RequestType } from '@/core/kinds/requestTypes';
import { useRequestsFactory } from './useRequestsFactory';

test.each<[RequestType, string[], boolean[]]>([
  ['other_request', ['description', 'files'], [false, false, true, false]],
  ['complaint', ['title', 'description', 'files'], [false, false, true, false]],
  ['request_reactivation_warranty', ['description'], [true, true, true, true]],
])('the form %s has the fields %j', (type, asked, isFilledIn) => {
  const { result } = renderHook(() => useRequestsFactory(type));
  const write = (input: 'title' | 'description', text: string) => {
    act(() => result.current.onInputValueChange(input, text));
    return result.current.isFilledIn;
  };
  expect(['title', 'description', 'files'].filter((field) => field in result.current.inputs)).toEqual(asked);
  expect([
    result.current.isFilledIn,
    write('title', 'a'),
    write('description', 'b'),
    write('description', ''),
  ]).toEqual(isFilledIn);
});
