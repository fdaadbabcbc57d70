import { createReducer } from '@/core/createReducer';
import { notificationsInitialState } from './state';

export const notificationsReducer = createReducer(notificationsInitialState, {});
