import type { Action, Reducer } from 'redux';
import { persistReducer, type PersistConfig } from 'redux-persist';
import { settings } from '@/platform/settings';
import { storage } from '@/platform/storage';
import { createEncryptTransform } from './encryptTransform';

const READ_BACK_LIMIT = 10_000;

export const encryptTransform = createEncryptTransform(settings.storagePassphrase);

/** Persists the fields listed in `config` and restores them at startup. */
export const withPersist = <State, Known extends Action>(
  config: Omit<PersistConfig<State>, 'storage'>,
  reducer: Reducer<State, Known>,
) => persistReducer<State, Known>({ storage, timeout: READ_BACK_LIMIT, ...config }, reducer);
