import type { HealthStore, Workout } from './healthStore';
import { preview } from './preview';

export type { HealthStore, Workout };

/** The page's address poses it, as in `/?health=refused` or `/?steps=7000`. */
export const healthStore: HealthStore = {
  isAvailable: async () => preview.health.access !== 'missing',
  authorize: async () => preview.health.access === 'granted',
  readSteps: async () => [preview.health.steps],
  readWorkouts: async () => [],
  openSettings: async () => {},
};
