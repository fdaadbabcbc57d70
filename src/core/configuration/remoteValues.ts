import { remoteConfiguration } from '@/platform/remoteConfiguration';
import { defaultValues, RemoteConfValues as keys, type RemoteKey } from './remoteKeys';

const SECOND_FACTOR = keys.autenticazione_due_fattori;

/** The switches of single buttons and the second factor hold yes or no; all others hold texts. */
type BooleanKey = Extract<RemoteKey, `btn_${string}`> | typeof SECOND_FACTOR;

/** The values in effect. */
export type RemoteValues = { [Key in RemoteKey]?: Key extends BooleanKey ? boolean : string };

const isBoolean = (key: string) => key.startsWith('btn_') || key === SECOND_FACTOR;
const isYes = (text: string) => /^(1|true|t|yes|y|on)$/i.test(text);
const isNo = (text: string) => /^(0|false|f|no|n|off|disabled)$/i.test(text);

const remoteKeys = Object.keys(defaultValues) as RemoteKey[];

/** What an app shows that has not read any value yet: everything is on. */
export const initialValues: RemoteValues = Object.fromEntries(
  remoteKeys.map((key) => [key, isBoolean(key) || String(defaultValues[key])]),
);

/** Before the first fetch of all, the service holds nothing: that switches nothing off. */
export const readRemoteValues = async (): Promise<RemoteValues> => {
  const held = await remoteConfiguration.readAll();
  if (Object.keys(held).length === 0) return initialValues;
  // Right after an update the service doesn't know the newest keys.
  const textOf = (key: RemoteKey) => held[key] ?? String(defaultValues[key]);
  const values = remoteKeys.map((key) => [key, isBoolean(key) ? isYes(textOf(key)) : textOf(key)]);

  // Only a plain no takes the second factor away: not silence, nor the default, nor a slip of the pen.
  return { ...Object.fromEntries(values), [SECOND_FACTOR]: !isNo(textOf(SECOND_FACTOR)) };
};
