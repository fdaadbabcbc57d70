import { act, renderHook } from '@testing-library/react';
import { notificationPermission } from '@/platform/notificationPermission';
import type { Permission } from '@/platform/permission';
import { mockDevice } from '@/platform/testing';
import { requestIfNeeded, usePermission } from './usePermission';

const comeBack = () => act(async () => void document.dispatchEvent(new Event('visibilitychange')));

test.each([
  ['denied', 'granted'],
  ['refused', 'blocked'],
] as const)(
  'a permission that is %s is read at once, and asked for when the screen wants it',
  async (notifications, answer) => {
    mockDevice({ notifications });
    const { result } = renderHook(() => usePermission(notificationPermission));
    expect(result.current.status).toBeUndefined();
    await act(async () => {});
    expect(result.current.status).toBe('denied');
    await act(() => result.current.request());
    expect(result.current.status).toBe(answer);
  },
);

test('the phone’s question, which takes the app away, isn’t answered before the customer has', async () => {
  let answer = (_: 'granted') => {};
  const permission: Permission = {
    check: async () => 'denied',
    request: () => new Promise((resolve) => (answer = resolve)),
  };
  const { result } = renderHook(() => usePermission(permission, requestIfNeeded));
  await comeBack();
  expect(result.current.status).toBeUndefined();
  await act(async () => answer('granted'));
  expect(result.current.status).toBe('granted');
});
