import { device } from '@/platform/device';
import { HealthFacade } from './healthFacade';

const health = HealthFacade.build();

/** An iPhone doesn't tell whether it lets the app read: a day without a step means that it doesn't. */
export const hasSteps = async () => device.os === 'android' || (await health.readData()).stepsCount > 0;

export const canReadSteps = async () => (await health.authorize()) && hasSteps();
