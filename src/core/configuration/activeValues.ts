import { remoteConfiguration } from '@/platform/remoteConfiguration';
import { createEmitter } from '@/platform/emitter';
import { defaultValues } from './remoteKeys';
import { readRemoteValues, initialValues } from './remoteValues';

let values = initialValues;
const { emit, subscribe } = createEmitter();

export const getActiveValues = () => values;

export const subscribeToActiveValues = subscribe;

/** Takes over what the service holds, for all screens at once. A failure leaves the values as they are. */
export const reloadActiveValues = async () => {
  try {
    values = await readRemoteValues();
    emit();
  } catch {}
};

/** Asks the service for later values. */
export const fetchAndActivate = async () => {
  try {
    if (await remoteConfiguration.fetchAndActivate(defaultValues)) await reloadActiveValues();
  } catch {}
};
