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

/** Loads the customer's code at the insurer. An account without one must sign up first. */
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
    // Ends the loading state of Home, which then shows an error with a retry.
    yield* put(getUserByUserCodeErrorAction());
  }
}
