import type { Action, Reducer } from 'redux';
import { persistReducer, type PersistConfig } from 'redux-persist';
import { settings } from '@/platform/settings';
import { storage } from '@/platform/storage';
import { createEncryptTransform } from './encryptTransform';

const READ_BACK_LIMIT = 10_000;

export const encryptTransform = createEncryptTransform(settings.storagePassphrase);

/** Stores what the configuration names on the device, and fills it in again after a start. */
export const withPersist = <State, Known extends Action>(
  config: Omit<PersistConfig<State>, 'storage'>,
  reducer: Reducer<State, Known>,
) => persistReducer<State, Known>({ storage, timeout: READ_BACK_LIMIT, ...config }, reducer);
