import { clock } from '@/core/clock';
import { dayjs } from '@/platform/dayjs';
import { storage } from '@/platform/storage';
import { BackgroundFetchManager } from './backgroundFetchManager';

/** The customer who joined on this phone. Only their steps may be sent. */
interface Participant {
  clientCode: string;
  /** Earlier steps may belong to another customer. */
  since: string;
}

const KEY = 'wellnessParticipant';

/** Survives a logout. Undefined if the storage can't be read. */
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

/** Removes the participant when another customer logs in, even one without access to the programme. */
export const dismissOthers = async (clientCode: string) => {
  if (await hasJoined(clientCode)) return;
  await Promise.allSettled([storage.removeItem(KEY), BackgroundFetchManager.stop()]);
};
