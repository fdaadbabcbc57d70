import { isAxiosError } from 'axios';
import { put } from 'typed-redux-saga';
import { navigateTo } from '@/core/navigation/navigator';
import { Screens } from '@/core/navigation/screens';
import { postLoginError } from '../actions/login';
import { getErrorMessageOnLogin } from './loginErrors';

/** Ends a login with an error modal. Without `title` the modal shows its default text. */
export function* failLogin(title?: string) {
  yield* put(postLoginError());
  navigateTo(Screens.error, { title });
}

export const handleLoginError = (error: unknown) =>
  failLogin(isAxiosError(error) ? getErrorMessageOnLogin(error.response) : undefined);
