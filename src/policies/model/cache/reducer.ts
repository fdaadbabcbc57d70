import { createReducer } from '@/core/createReducer';
import { cacheInitialState } from './state';

export const cacheReducer = createReducer(cacheInitialState, {});
