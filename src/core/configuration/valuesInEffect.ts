import { remoteConfiguration } from '@/platform/remoteConfiguration';
import { defaultValues } from './remoteKeys';
import { readRemoteValues, valuesBeforeReading } from './remoteValues';

let values = valuesBeforeReading;
const listeners = new Set<() => void>();

export const getValuesInEffect = () => values;

export const onValuesInEffect = (listener: () => void) => {
  listeners.add(listener);
  return () => void listeners.delete(listener);
};

/** Takes over what the service holds, for all screens at once. A failure leaves the values as they are. */
export const readValues = async () => {
  try {
    values = await readRemoteValues();
    listeners.forEach((tell) => tell());
  } catch {}
};

/** Asks the service for later values. */
export const fetchAndActivate = async () => {
  try {
    if (await remoteConfiguration.fetchAndActivate(defaultValues)) await readValues();
  } catch {}
};
