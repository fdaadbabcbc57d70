import { clock } from '@/core/clock';
import { getSavedValues, saveValues } from '@/core/configuration/native';
import { dayjs } from '@/platform/dayjs';
import { getParticipant } from './participant';
import { WellnessModel } from './wellnessModel';

const FORMAT = 'DD-MM-YYYY HH:mm';

/**
 * From the end of the last sent period, or the last 24 hours. If another customer had joined before, it never
 * starts before the current one joined.
 */
export const getPeriodToSend = async () => {
  const now = dayjs(clock.now());
  const saved = await getSavedValues(WellnessModel.SaveDate);
  const lastEnd = (saved ? dayjs(saved, FORMAT) : now.subtract(1, 'day')).toISOString();
  const { since = lastEnd } = (await getParticipant()) ?? {};
  return { start: since > lastEnd ? since : lastEnd, end: now.toISOString() };
};

export const saveLastSend = (end: string) => saveValues(WellnessModel.SaveDate, dayjs(end).format(FORMAT));
