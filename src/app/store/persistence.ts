import type { Action, Reducer } from 'redux';
import { persistReducer, type PersistConfig } from 'redux-persist';
import { settings } from '@/platform/settings';
import { storage } from '@/platform/storage';
import { createSealedTransform } from './sealedTransform';

const READ_BACK_LIMIT = 10_000;

export const sealed = createSealedTransform(settings.storagePassphrase);

/** Stores what the configuration names on the device, and fills it in again after a start. */
export const kept = <State, Known extends Action>(
  config: Omit<PersistConfig<State>, 'storage'>,
  reducer: Reducer<State, Known>,
) => persistReducer<State, Known>({ storage, timeout: READ_BACK_LIMIT, ...config }, reducer);
