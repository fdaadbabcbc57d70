import type * as Phone from './position';

const mockLastKnown = jest.fn();
const mockCurrent = jest.fn();

jest.mock('expo-location', () => ({
  Accuracy: {},
  getLastKnownPositionAsync: () => mockLastKnown(),
  getCurrentPositionAsync: () => mockCurrent(),
}));

const { findPosition } = jest.requireActual<typeof Phone>('./position.ts');

const fix = (latitude: number) => ({ coords: { latitude, longitude: 9 } });
const never = new Promise(() => {});

test('a recent position is reused; otherwise the phone searches, with a timeout', async () => {
  mockLastKnown.mockResolvedValueOnce(fix(45)).mockResolvedValue(null);
  expect(await findPosition()).toEqual({ lat: 45, lng: 9 });
  expect(mockCurrent).not.toHaveBeenCalled();

  mockCurrent.mockResolvedValueOnce(fix(41)).mockReturnValueOnce(never);
  expect(await findPosition()).toEqual({ lat: 41, lng: 9 });

  jest.useFakeTimers();
  const search = expect(findPosition()).rejects.toThrow();
  await jest.advanceTimersByTimeAsync(20_000);
  await search;
  jest.useRealTimers();
});
