import { act, renderHook } from '@testing-library/react';
import { notificationPermission } from '@/platform/permissions/notificationPermission';
import type { Permission } from '@/platform/permissions/permission';
import { mockDevice } from '@/platform/testing';
import { requestIfNeeded, usePermission } from './usePermission';

const comeBack = () => act(async () => void document.dispatchEvent(new Event('visibilitychange')));

test.each([
  ['denied', 'granted'],
  ['refused', 'blocked'],
] as const)(
  'a permission that is %s is checked on mount, and requested only by `request`',
  async (notifications, expected) => {
    mockDevice({ notifications });
    const { result } = renderHook(() => usePermission(notificationPermission));
    expect(result.current.status).toBeUndefined();
    await act(async () => {});
    expect(result.current.status).toBe('denied');
    await act(() => result.current.request());
    expect(result.current.status).toBe(expected);
  },
);

test('a dialog that was dismissed on Android opens again, although the permission counts as blocked', async () => {
  const permission: Permission = { check: async () => 'blocked', request: async () => 'granted' };
  const { result } = renderHook(() => usePermission(permission, requestIfNeeded));
  await act(async () => {});
  expect(result.current.status).toBe('granted');
});

test('the status stays unknown while the system’s permission dialog is open', async () => {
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
