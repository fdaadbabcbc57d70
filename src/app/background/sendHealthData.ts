import { HealthFacade } from '@/health/wellness/healthFacade';
import { getPeriodToSend } from '@/health/wellness/lastSend';
import { getParticipant } from '@/health/wellness/participant';
import { WellnessModel } from '@/health/wellness/wellnessModel';

/** Sends the steps counted since the last run. */
export const sendHealthData = async () => {
  if (!(await getParticipant())) return;
  const health = HealthFacade.build();
  if (!(await health.isAvailable())) return;
  if (!(await health.authorize())) return;

  const { start, end } = await getPeriodToSend();
  const data = await health.readData(start, end);
  if (data.stepsCount === 0) return;

  const params = await WellnessModel.getWellnessParams(data, start, end);
  if (params) await health.sendData(params);
};
