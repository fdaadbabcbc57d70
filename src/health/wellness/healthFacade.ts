import { healthStore } from '@/platform/healthStore';
import { shell } from '@/platform/shell';
import { sendData } from './sendData';
import type { HealthData } from './wellnessModel';

const sum = (numbers: number[]) => numbers.reduce((total, number) => total + number, 0);

export const HealthFacade = {
  build: () => ({
    getDidAskAuthorization: () => shell.getDidAskAuthorize(),
    isAvailable: () => healthStore.isAvailable(),
    authorize: async () => {
      await shell.setDidAskAuthorize(true);
      return healthStore.authorize();
    },
    readData: async (from: string, to: string): Promise<HealthData> => ({
      stepsCount: sum(await healthStore.readSteps(from, to)),
      workouts: await healthStore.readWorkouts(from, to),
    }),
    sendData,
    openApp: () => healthStore.openSettings(),
  }),
};
