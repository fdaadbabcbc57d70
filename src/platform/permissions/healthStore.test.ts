import { setVisibility } from '../testing';
import type * as Phone from './healthStore';

type Type = 'Steps' | 'ExerciseSession';

let mockGranted: Type[];
const mockRequest = jest.fn();

jest.mock('react-native-health-connect', () => ({
  ExerciseType: { BIKING: 8 },
  initialize: async () => true,
  getGrantedPermissions: async () => mockGranted.map((recordType) => ({ accessType: 'read', recordType })),
  requestPermission: () => mockRequest(),
  readRecords: async () => {
    if (!mockGranted.includes('ExerciseSession')) throw new Error('SecurityException');
    return { records: [{ exerciseType: 8, startTime: '2026-06-10T08:00Z', endTime: '2026-06-10T09:00Z' }] };
  },
}));

const { healthStore } = jest.requireActual<typeof Phone>('./healthStore.ts');

const authorize = () => healthStore.authorize().catch(() => 'refused');

beforeEach(() => {
  jest.restoreAllMocks();
  localStorage.clear();
  mockGranted = [];
  mockRequest.mockReset();
});

test.each<[Type[], string[]]>([
  [['Steps'], []],
  [['Steps', 'ExerciseSession'], ['biking']],
])('customers who allow %j are asked once, and their workouts are %j', async (allowed, workouts) => {
  mockRequest.mockImplementation(() => (mockGranted = allowed));
  expect([await authorize(), await authorize()]).toEqual([true, true]);
  expect(mockRequest).toHaveBeenCalledTimes(1);
  const read = await healthStore.readWorkouts('2026-06-10T07:00Z', '2026-06-10T10:00Z');
  expect(read.map(({ name }) => name)).toEqual(workouts);
});

test("a refusal rejects until Health Connect has stopped asking; attempts in the background don't count", async () => {
  setVisibility('hidden');
  expect([await authorize(), await authorize()]).toEqual(['refused', 'refused']);
  expect(mockRequest).not.toHaveBeenCalled();

  setVisibility('visible');
  expect([await authorize(), await authorize(), await authorize()]).toEqual(['refused', 'refused', false]);
});
