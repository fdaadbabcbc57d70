import { device } from '@/platform/device';
import { HealthFacade } from './healthFacade';

const health = HealthFacade.build();

/** iOS doesn't reveal whether reading is allowed: no steps for a whole day counts as denied. */
export const hasSteps = async () => device.os === 'android' || (await health.readData()).stepsCount > 0;

export const canReadSteps = async () => (await health.authorize()) && hasSteps();
