import { remoteConfiguration } from '@/platform/remoteConfiguration';
import { createSignal } from '@/platform/signal';
import { defaultValues } from './remoteKeys';
import { readRemoteValues, valuesBeforeReading } from './remoteValues';

let values = valuesBeforeReading;
const { tell, listen } = createSignal();

export const getValuesInEffect = () => values;

export const onValuesInEffect = listen;

/** Takes over what the service holds, for all screens at once. A failure leaves the values as they are. */
export const readValues = async () => {
  try {
    values = await readRemoteValues();
    tell();
  } catch {}
};

/** Asks the service for later values. */
export const fetchAndActivate = async () => {
  try {
    if (await remoteConfiguration.fetchAndActivate(defaultValues)) await readValues();
  } catch {}
};
