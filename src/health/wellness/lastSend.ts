import { clock } from '@/core/clock';
import { getSavedValues, saveValues } from '@/core/configuration/native';
import { dayjs, type Dayjs } from '@/core/dayjs';
import { storage } from '@/platform/storage';
import { getParticipant } from './participant';
import { WellnessModel } from './wellnessModel';

const FORMAT = 'DD-MM-YYYY HH:mm';
/** Begins like `FORMAT`, which has no time zone and means another time after a flight. */
const EXACT_FORMAT = `${FORMAT}:ss.SSS Z`;
const EXACT_KEY = 'wellnessLastSend';

/** Undefined if nothing valid is saved. A time in the future isn't valid: the phone's clock was ahead. */
const getLastEnd = async (now: Dayjs) => {
  const saved = (await getSavedValues(WellnessModel.SaveDate)) ?? '';
  const exact = (await storage.getItem(EXACT_KEY).catch(() => null)) ?? '';
  // The two differ if an earlier version of the app, which saves no exact time, has sent steps since.
  const texts = exact.startsWith(saved) ? [exact, saved] : [saved];
  return texts.map((text) => dayjs(text, [EXACT_FORMAT, FORMAT])).find((end) => end.diff(now) <= 0);
};

/**
 * From the end of the last sent period, or the last 24 hours. If another customer had joined before, it never
 * starts before the current one joined.
 */
export const getPeriodToSend = async () => {
  const now = dayjs(clock.now());
  const lastEnd = ((await getLastEnd(now)) ?? now.subtract(1, 'day')).toISOString();
  const { since = lastEnd } = (await getParticipant()) ?? {};
  return { start: since > lastEnd ? since : lastEnd, end: now.toISOString() };
};

export const saveLastSend = async (end: string) => {
  await saveValues(WellnessModel.SaveDate, dayjs(end).format(FORMAT));
  // Without the exact time, the next period starts at the saved minute.
  await storage.setItem(EXACT_KEY, dayjs(end).format(EXACT_FORMAT)).catch(() => {});
};
