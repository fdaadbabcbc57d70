import type * as Phone from './position';

const mockLastKnown = jest.fn();
const mockCurrent = jest.fn();
const mockRequest = jest.fn();
let mockAccuracy: string;

jest.mock('expo-location', () => ({
  Accuracy: {},
  getLastKnownPositionAsync: () => mockLastKnown(),
  getCurrentPositionAsync: () => mockCurrent(),
  getForegroundPermissionsAsync: async () => ({ android: { accuracy: mockAccuracy } }),
  requestForegroundPermissionsAsync: () => mockRequest(),
}));

const { findPosition, requestPagePosition } = jest.requireActual<typeof Phone>('./position.ts');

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

test.each([
  ['none', 1],
  ['coarse', 1],
  ['fine', 0],
])(
  'before a page opens, customers who allow the position "%s" are asked %d times',
  async (accuracy, times) => {
    mockAccuracy = accuracy;
    mockRequest.mockReset().mockRejectedValue(new Error('No activity'));
    await requestPagePosition();
    expect(mockRequest).toHaveBeenCalledTimes(times);
  },
);

test('a page opens even if the phone never ends the request', async () => {
  jest.useFakeTimers();
  mockAccuracy = 'none';
  mockRequest.mockReset().mockReturnValue(never);
  const request = requestPagePosition();
  await jest.advanceTimersByTimeAsync(5_000);
  await request;
  jest.useRealTimers();
});
