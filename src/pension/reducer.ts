import { createReducer } from '@/core/createReducer';
import { iorpInitialState } from './state';

export const iorpReducer = createReducer(iorpInitialState, {});
