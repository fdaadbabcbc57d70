import { createEmitter } from '@/platform/emitter';
import { remoteConfiguration } from '@/platform/thirdParty/remoteConfiguration';
import { defaultValues } from './remoteKeys';
import { readRemoteValues, initialValues } from './remoteValues';

let values = initialValues;
const { emit, subscribe } = createEmitter();

export const getActiveValues = () => values;

export const hasFetchedValues = () => values !== initialValues;

export const subscribeToActiveValues = subscribe;

/** Reads the activated values and updates all screens. After an error the previous values stay. */
export const reloadActiveValues = async () => {
  try {
    values = await readRemoteValues();
    emit();
  } catch {}
};

export const fetchAndActivate = async () => {
  try {
    if (await remoteConfiguration.fetchAndActivate(defaultValues)) await reloadActiveValues();
  } catch {}
};
