import { put, select } from 'typed-redux-saga';
import { postNotificationsConfigLoadingAction, type setNotificationStatusAction } from '../actions';
import { toggleTopic } from '../models/notificationsConfig';
import { getNotificationsConfigToBePosted } from '../selectors';

export function* setNotificationStatus({ payload: code }: ReturnType<typeof setNotificationStatusAction>) {
  const config = yield* select(getNotificationsConfigToBePosted);
  if (config) yield* put(postNotificationsConfigLoadingAction(toggleTopic(config, code)));
}
