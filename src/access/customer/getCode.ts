import { put } from 'typed-redux-saga';
import { fetchOrThrow } from '@/core/backend/fetchOrThrow';
import { navigateTo } from '@/core/navigation/navigator';
import { Screens } from '@/core/navigation/screens';
import {
  getUserByUserCodeErrorAction,
  getUserByUserCodeLoadingAction,
  getUserCodeByEmailSuccessAction,
  postUpdateLastAccessLoadingAction,
  type getUserCodeByEmailLoadingAction,
} from '../actions/customer';

/** Finds the codes under which the insurer knows the customer; somebody without any has yet to sign up. */
export function* getCode({ apiParams }: ReturnType<typeof getUserCodeByEmailLoadingAction>) {
  try {
    const clientCode = (yield* fetchOrThrow<string[]>(apiParams)).join(',');
    if (!clientCode) {
      navigateTo(Screens.logoutModal);
      return;
    }
    yield* put(getUserCodeByEmailSuccessAction(clientCode));
    yield* put(postUpdateLastAccessLoadingAction(clientCode));
    yield* put(getUserByUserCodeLoadingAction());
  } catch {
    // Home shows its error, with a retry, instead of waiting for ever.
    yield* put(getUserByUserCodeErrorAction());
  }
}
