import { clock } from '@/core/clock';
import { dayjs } from '@/core/dayjs';
import { storage } from '@/platform/storage';
import { BackgroundFetchManager } from './backgroundFetchManager';

/** The customer who joined last on this phone. */
interface Participant {
  clientCode: string;
  /** Set if another customer had joined before: earlier steps may be theirs. */
  since?: string;
  /** Another customer has logged in since: no steps may be sent. */
  isDismissed?: boolean;
}

const KEY = 'wellnessParticipant';

const save = (participant: Participant) => storage.setItem(KEY, JSON.stringify(participant));

/** Undefined if the storage can't be read. */
const read = async () => {
  const saved = await storage.getItem(KEY).catch(() => null);
  return saved ? (JSON.parse(saved) as Participant) : undefined;
};

/** The customer whose steps may be sent. Survives a logout. */
export const getParticipant = async () => {
  const last = await read();
  return last?.isDismissed ? undefined : last;
};

export const hasJoined = async (clientCode: string) => (await getParticipant())?.clientCode === clientCode;

export const join = async (clientCode: string) => {
  const last = await read();
  const isOther = last && last.clientCode !== clientCode;
  await save({ clientCode, since: isOther ? dayjs(clock.now()).toISOString() : last?.since });
};

/** Stops sending steps when another customer logs in, even one without access to the programme. */
export const dismissOthers = async (clientCode: string) => {
  const last = await read();
  if (last?.clientCode === clientCode) return;
  await Promise.allSettled([last && save({ ...last, isDismissed: true }), BackgroundFetchManager.stop()]);
};
