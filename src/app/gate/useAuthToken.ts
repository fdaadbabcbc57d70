import { useSyncExternalStore } from 'react';
import { getToken } from '@/core/session';
import { store } from '../store/store';

/** For the root component, which lies outside the store's provider. */
export const useAuthToken = () => useSyncExternalStore(store.subscribe, () => getToken(store.getState()));
