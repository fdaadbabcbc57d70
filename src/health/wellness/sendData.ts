import { makeCall } from '@/core/backend/makeCall';
import { settings } from '@/platform/settings';
import { saveLastSend } from './lastSend';
import type { WellnessParams } from './wellnessModel';

/** Tries once; what fails goes with the next send. */
export const sendData = async (params: WellnessParams) => {
  try {
    const { call } = makeCall({
      apiPath: '',
      baseUrl: `${settings.eventsUrl}wellness/messages`,
      method: 'post',
      removeDefault: true,
      headers: { Authorization: settings.eventsToken },
      params: { ...params },
    });
    await call();
    // Not the time of the answer: what was walked meanwhile is still to be sent.
    await saveLastSend(params.healthData.steps.endDate);
  } catch {}
};
