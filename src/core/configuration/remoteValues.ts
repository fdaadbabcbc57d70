import { remoteConfiguration } from '@/platform/thirdParty/remoteConfiguration';
import { defaultValues, RemoteConfValues as keys, type RemoteKey } from './remoteKeys';

const MFA = keys.autenticazione_due_fattori;

/** `btn_` switches and MFA hold booleans, all other keys hold texts. */
type BooleanKey = Extract<RemoteKey, `btn_${string}`> | typeof MFA;

export type RemoteValues = { [Key in RemoteKey]?: Key extends BooleanKey ? boolean : string };

const isBoolean = (key: string) => key.startsWith('btn_') || key === MFA;
const isYes = (text: string) => /^(1|true|t|yes|y|on)$/i.test(text);
const isNo = (text: string) => /^(0|false|f|no|n|off|disabled)$/i.test(text);

const remoteKeys = Object.keys(defaultValues) as RemoteKey[];

/** Used until the first values are read: everything is on. */
export const initialValues: RemoteValues = Object.fromEntries(
  remoteKeys.map((key) => [key, isBoolean(key) || String(defaultValues[key])]),
);

/** Before its first fetch the service holds nothing, which must not switch anything off. */
export const readRemoteValues = async (): Promise<RemoteValues> => {
  const storedValues = await remoteConfiguration.readAll();
  if (Object.keys(storedValues).length === 0) return initialValues;
  // Right after an app update the service doesn't know the newest keys.
  const textOf = (key: RemoteKey) => storedValues[key] ?? String(defaultValues[key]);
  const values = remoteKeys.map((key) => [key, isBoolean(key) ? isYes(textOf(key)) : textOf(key)]);

  // Fail-safe: only an explicit "no" turns MFA off. A missing or mistyped value leaves it on.
  return { ...Object.fromEntries(values), [MFA]: !isNo(textOf(MFA)) };
};
