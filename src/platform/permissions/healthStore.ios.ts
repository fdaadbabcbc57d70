import {
  isHealthDataAvailable,
  queryStatisticsForQuantity,
  queryWorkoutSamples,
  requestAuthorization,
  WorkoutActivityType,
} from '@kingstinct/react-native-healthkit';
import { open } from '../lifecycle/links';
import type { HealthStore, Workout } from './healthStore';

export type { HealthStore, Workout };

const STEPS = 'HKQuantityTypeIdentifierStepCount';
const WORKOUTS = 'HKWorkoutTypeIdentifier';

const between = (from: string, to: string) => ({
  date: { startDate: new Date(from), endDate: new Date(to) },
});

export const healthStore: HealthStore = {
  isAvailable: async () => isHealthDataAvailable(),
  authorize: () => requestAuthorization({ toRead: [STEPS, WORKOUTS] }).catch(() => false),
  readSteps: async (from, to) => {
    const { sumQuantity } = await queryStatisticsForQuantity(STEPS, ['cumulativeSum'], {
      filter: between(from, to),
      unit: 'count',
    });
    return [sumQuantity?.quantity ?? 0];
  },
  readWorkouts: async (from, to) => {
    const workouts = await queryWorkoutSamples({ filter: between(from, to), limit: 0 });
    return workouts.map(({ workoutActivityType, startDate, endDate }) => ({
      name: WorkoutActivityType[workoutActivityType] ?? '',
      startDate,
      endDate,
    }));
  },
  openSettings: () => open('x-apple-health://'),
};
