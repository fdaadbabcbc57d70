import { remoteConfiguration } from '@/platform/remoteConfiguration';
import { defaultValues, RemoteConfValues as keys, type RemoteKey } from './remoteKeys';

const SECOND_FACTOR = keys.autenticazione_due_fattori;

/** `btn_` switches and MFA hold booleans, all other keys hold texts. */
type BooleanKey = Extract<RemoteKey, `btn_${string}`> | typeof SECOND_FACTOR;

export type RemoteValues = { [Key in RemoteKey]?: Key extends BooleanKey ? boolean : string };

const isBoolean = (key: string) => key.startsWith('btn_') || key === SECOND_FACTOR;
const isYes = (text: string) => /^(1|true|t|yes|y|on)$/i.test(text);
const isNo = (text: string) => /^(0|false|f|no|n|off|disabled)$/i.test(text);

const remoteKeys = Object.keys(defaultValues) as RemoteKey[];

/** Used until the first values are read: everything is on. */
export const initialValues: RemoteValues = Object.fromEntries(
  remoteKeys.map((key) => [key, isBoolean(key) || String(defaultValues[key])]),
);

/** Before its first fetch the service holds nothing, which must not switch anything off. */
export const readRemoteValues = async (): Promise<RemoteValues> => {
  const held = await remoteConfiguration.readAll();
  if (Object.keys(held).length === 0) return initialValues;
  // Right after an app update the service doesn't know the newest keys.
  const textOf = (key: RemoteKey) => held[key] ?? String(defaultValues[key]);
  const values = remoteKeys.map((key) => [key, isBoolean(key) ? isYes(textOf(key)) : textOf(key)]);

  // Fail-safe: only an explicit "no" turns MFA off. A missing or mistyped value leaves it on.
  return { ...Object.fromEntries(values), [SECOND_FACTOR]: !isNo(textOf(SECOND_FACTOR)) };
};
