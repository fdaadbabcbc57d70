import { device } from '@/platform/device';
import { HealthFacade } from './healthFacade';

/** An iPhone doesn't tell whether it lets the app read: a day without a step means that it doesn't. */
export const canReadSteps = async () => {
  const health = HealthFacade.build();
  if (!(await health.authorize())) return false;
  return device.os === 'android' || (await health.readData()).stepsCount > 0;
};
