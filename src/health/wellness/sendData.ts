import { makeCall } from '@/core/backend/makeCall';
import { saveLastSend } from './lastSend';
import { getWellnessApiParams } from './getWellnessApiParams';
import type { WellnessParams } from './wellnessModel';

/** Tries once; what fails goes with the next send. */
export const sendData = async (params: WellnessParams) => {
  try {
    await makeCall(getWellnessApiParams(params)).call();
    // Not the time of the answer: what was walked meanwhile is still to be sent.
    await saveLastSend(params.healthData.steps.endDate);
  } catch {}
};
