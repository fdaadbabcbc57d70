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

type Code = string | number;

/** Joins several codes with commas. An empty list means that there is none. Any other empty response is an error. */
const readCodes = (response: Code | Code[] | null) => {
  const codes = String(response ?? '');
  // Codes have no blanks. Error messages do, and so do records, which become "[object Object]".
  if (!Array.isArray(response) && !/^\S+$/.test(codes)) throw new Error('The response has no code');
  return codes;
};

/** Loads the customer's code at the insurer. An account without one must sign up first. */
export function* getCode({ apiParams }: ReturnType<typeof getUserCodeByEmailLoadingAction>) {
  try {
    const clientCode = readCodes(yield* fetchOrThrow<Code | Code[] | null>(apiParams));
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
