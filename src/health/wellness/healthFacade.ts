import { clock } from '@/core/clock';
import { dayjs } from '@/core/dayjs';
import { healthStore } from '@/platform/permissions/healthStore';
import { shell } from '@/platform/shell';
import { sendData } from './sendData';
import type { HealthData } from './wellnessModel';

const sum = (numbers: number[]) => numbers.reduce((total, number) => total + number, 0);

const now = () => dayjs(clock.now());

export const HealthFacade = {
  build: () => ({
    getDidAskAuthorization: () => shell.getDidAskAuthorize(),
    setDidAskAuthorization: (didAsk: boolean) => shell.setDidAskAuthorize(didAsk),
    isAvailable: () => healthStore.isAvailable(),
    authorize: async () => {
      await shell.setDidAskAuthorize(true);
      return healthStore.authorize();
    },
    /** Reads the last 24 hours by default. */
    readData: async (
      from = now().subtract(1, 'day').toISOString(),
      to = now().toISOString(),
    ): Promise<HealthData> => ({
      stepsCount: sum(await healthStore.readSteps(from, to)),
      workouts: await healthStore.readWorkouts(from, to),
    }),
    sendData,
    openApp: () => healthStore.openSettings(),
  }),
};

export const openHealthApp = () =>
  HealthFacade.build()
    .openApp()
    .catch(() => {});
