import { act, render, screen, waitFor } from '@testing-library/react';
import { findPosition, type Position } from '@/platform/permissions/position';
import { mockDevice } from '@/platform/testing';
import { CurrentLocation } from './CurrentLocation';

jest.mock('@/platform/permissions/position', () => {
  const actual = jest.requireActual('@/platform/permissions/position');
  return { ...actual, findPosition: jest.fn(actual.findPosition) };
});

const MILAN = { lat: 45.4642, lng: 9.19 };
const HOW_TO = 'Apri impostazioni telefono';

const settle = () => act(async () => new Promise((done) => setTimeout(done)));

const open = (position: NonNullable<Parameters<typeof mockDevice>[0]['position']>) => {
  mockDevice({ position });
  const onFound = jest.fn();
  const { unmount } = render(<CurrentLocation onFound={onFound} />);
  return { onFound, unmount };
};

const change = (position: 'granted' | 'blocked') =>
  act(async () => {
    window.dispatchEvent(new CustomEvent('permissions', { detail: { position } }));
    document.dispatchEvent(new Event('visibilitychange'));
  });

test.each([
  ['granted', [[MILAN]], false],
  ['denied', [[MILAN]], false],
  ['refused', [], true],
  ['blocked', [], true],
  ['lost', [], false],
] as const)(
  'the position is reported, or the way to the settings is explained, if the permission is "%s"',
  async (position, found, isExplained) => {
    const { onFound } = open(position);
    await settle();
    expect(onFound.mock.calls).toEqual(found);
    expect(screen.queryByText(HOW_TO) !== null).toBe(isExplained);
  },
);

test("a permission granted later reports the position, and the explanation doesn't open again", async () => {
  const { onFound } = open('blocked');
  await settle();
  await change('granted');
  await settle();
  expect(onFound.mock.calls).toEqual([[MILAN]]);
  await change('blocked');
  await waitFor(() => expect(screen.queryByText(HOW_TO)).toBeNull());
});

test('a search that failed is repeated when the customer returns, until it finds the position', async () => {
  const { onFound } = open('lost');
  await settle();
  mockDevice({ position: 'granted' });
  document.dispatchEvent(new Event('visibilitychange'));
  await settle();
  document.dispatchEvent(new Event('visibilitychange'));
  await settle();
  expect(onFound.mock.calls).toEqual([[MILAN]]);
});

test('a position found after unmounting is not reported', async () => {
  let find = (_: Position) => {};
  jest.mocked(findPosition).mockReturnValueOnce(new Promise((resolve) => (find = resolve)));
  const { onFound, unmount } = open('granted');
  await settle();
  unmount();
  find(MILAN);
  await settle();
  expect(onFound).not.toHaveBeenCalled();
});
