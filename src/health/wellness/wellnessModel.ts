import type { UserModel } from '@/access/models/user';
import { getSavedValues } from '@/core/configuration/native';
import type { Workout } from '@/platform/permissions/healthStore';

export interface HealthData {
  stepsCount: number;
  workouts: Workout[];
}

/** Saved on the phone when the customer may join. */
interface WellnessRecord {
  /** Encrypted by the backend. */
  clientCode: string;
  insurances: { initialDate: string; endDate: string; id: string }[];
}

const ONE_MINUTE = 60_000;

const withMinutes = (workout: Workout) => ({
  ...workout,
  value: (workout.endDate.getTime() - workout.startDate.getTime()) / ONE_MINUTE,
});

export const WellnessModel = {
  savedData: 'wellness',
  SaveDate: 'lastDate',

  getWellnessInfo: ({ wellnessInfo }: UserModel, clientCode: string) => ({
    clientCode,
    insurances: wellnessInfo,
  }),

  /** Request parameters for a period. Undefined if no customer data is saved on this phone. */
  getWellnessParams: async ({ stepsCount, workouts }: HealthData, startDate: string, endDate: string) => {
    const saved = await getSavedValues(WellnessModel.savedData);
    if (!saved) return undefined;
    return {
      ...(JSON.parse(saved) as WellnessRecord),
      healthData: {
        steps: { value: stepsCount, endDate, startDate },
        workouts: workouts.map(withMinutes),
      },
    };
  },
};

export type WellnessParams = NonNullable<Awaited<ReturnType<typeof WellnessModel.getWellnessParams>>>;
