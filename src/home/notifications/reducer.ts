import { notificationsInitialState, type NotificationsState } from './state';

export const notificationsReducer = (
  state: NotificationsState = notificationsInitialState,
): NotificationsState => state;
