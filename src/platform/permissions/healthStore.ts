import {
  aggregateRecord,
  ExerciseType,
  getGrantedPermissions,
  getSdkStatus,
  initialize,
  openHealthConnectSettings,
  readRecords,
  requestPermission,
  SdkAvailabilityStatus,
} from 'react-native-health-connect';
import { isInBackground } from '../lifecycle/appState';
import { storage } from '../storage';

export interface Workout {
  name: string;
  startDate: Date;
  endDate: Date;
}

/** Access to the phone's health data. Periods are ISO dates. */
export interface HealthStore {
  isAvailable: () => Promise<boolean>;
  /**
   * Asks for access to the steps if it isn't granted yet. Call it before reading. On Android, it rejects if
   * the customer refuses, and resolves to false if the phone no longer asks them.
   */
  authorize: () => Promise<boolean>;
  /** One step count for each source. */
  readSteps: (from: string, to: string) => Promise<number[]>;
  /** None if the customer allows only the steps. */
  readWorkouts: (from: string, to: string) => Promise<Workout[]>;
  /** Opens the phone's settings for health data. On Android the app crashes if `isAvailable` is false. */
  openSettings: () => Promise<unknown>;
}

const ONE_DAY = 86_400_000;

const canRead = async (type: 'Steps' | 'ExerciseSession') =>
  (await getGrantedPermissions()).some(
    ({ accessType, recordType }) => accessType === 'read' && recordType === type,
  );

/** After these, Health Connect shows no dialog any more. It doesn't report that, so the app counts them. */
const MAX_REFUSALS = 2;
const REFUSALS_KEY = 'healthConnectRefusals';

const between = (startTime: string, endTime: string) =>
  ({ operator: 'between', startTime, endTime }) as const;

const countSteps = (from: string, to: string, sources: string[] = []) =>
  aggregateRecord({
    recordType: 'Steps',
    timeRangeFilter: between(from, to),
    dataOriginFilter: sources,
  });

const names = new Map<number, string>(
  Object.entries(ExerciseType).map(([name, type]) => [type, name.toLowerCase()]),
);

/** These workouts are already counted by their steps. */
const countedAsSteps: number[] = [ExerciseType.WALKING, ExerciseType.RUNNING];

export const healthStore: HealthStore = {
  isAvailable: () =>
    getSdkStatus().then(
      (status) => status === SdkAvailabilityStatus.SDK_AVAILABLE,
      () => false,
    ),
  authorize: async () => {
    await initialize();
    if (await canRead('Steps')) return true;
    const refusals = Number(await storage.getItem(REFUSALS_KEY));
    // Requesting access while the app is in the background would crash it.
    if (isInBackground()) throw new Error('The app is in the background.');
    await requestPermission([
      { accessType: 'read', recordType: 'Steps' },
      { accessType: 'read', recordType: 'ExerciseSession' },
      { accessType: 'read', recordType: 'BackgroundAccessPermission' },
    ]);
    if (await canRead('Steps')) return true;
    await storage.setItem(REFUSALS_KEY, String(refusals + 1));
    if (refusals >= MAX_REFUSALS) return false;
    throw new Error('The customer gives no access to the health data.');
  },
  readSteps: async (from, to) => {
    const { dataOrigins } = await countSteps(from, to);
    const counts = await Promise.all(dataOrigins.map((source) => countSteps(from, to, [source])));
    return counts.map(({ COUNT_TOTAL }) => COUNT_TOTAL);
  },
  readWorkouts: async (from, to) => {
    if (!(await canRead('ExerciseSession'))) return [];
    const start = new Date(from);
    // Workouts are queried by their start, but belong to the period if they end in it.
    const earlier = new Date(start.getTime() - ONE_DAY).toISOString();
    const { records } = await readRecords('ExerciseSession', { timeRangeFilter: between(earlier, to) });
    return records
      .filter(({ exerciseType }) => !countedAsSteps.includes(exerciseType))
      .map(({ exerciseType, startTime, endTime }) => ({
        name: names.get(exerciseType) ?? '',
        startDate: new Date(startTime),
        endDate: new Date(endTime),
      }))
      .filter(({ endDate }) => endDate > start);
  },
  openSettings: async () => openHealthConnectSettings(),
};
