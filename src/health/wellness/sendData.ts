import { makeCall } from '@/core/backend/makeCall';
import { saveLastSend } from './lastSend';
import { getWellnessApiParams } from './getWellnessApiParams';
import type { WellnessParams } from './wellnessModel';

/** No retry: after an error, the next call sends the same period again. */
export const sendData = async (params: WellnessParams) => {
  try {
    await makeCall(getWellnessApiParams(params)).call();
    // Save the end of the period, not the current time: steps during the request are still to be sent.
    await saveLastSend(params.healthData.steps.endDate);
  } catch {}
};
