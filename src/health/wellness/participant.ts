import { clock } from '@/core/clock';
import { dayjs } from '@/platform/dayjs';
import { storage } from '@/platform/storage';
import { BackgroundFetchManager } from './backgroundFetchManager';

/** The customer who has joined on this phone, and is the only one whose steps it may send. */
interface Participant {
  clientCode: string;
  /** What was walked before may be another customer's. */
  since: string;
}

const KEY = 'wellnessParticipant';

/** Outlives a logout. A phone that can't tell has none. */
export const getParticipant = async () => {
  const saved = await storage.getItem(KEY).catch(() => null);
  return saved ? (JSON.parse(saved) as Participant) : undefined;
};

export const hasJoined = async (clientCode: string) => (await getParticipant())?.clientCode === clientCode;

export const join = async (clientCode: string) => {
  if (await hasJoined(clientCode)) return;
  const participant: Participant = { clientCode, since: dayjs(clock.now()).toISOString() };
  await storage.setItem(KEY, JSON.stringify(participant));
};

/** After a login of another customer, who may not even be offered the programme. */
export const dismissOthers = async (clientCode: string) => {
  if (await hasJoined(clientCode)) return;
  await Promise.allSettled([storage.removeItem(KEY), BackgroundFetchManager.stop()]);
};
