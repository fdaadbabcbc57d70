import { cacheInitialState, type CacheState } from './state';

export const cacheReducer = (state: CacheState = cacheInitialState): CacheState => state;
