import { call, put, select } from 'typed-redux-saga';
import { fetchOrThrow } from '@/core/backend/fetchOrThrow';
import { getAllCookies } from '@/core/configuration/native';
import { getCookiesErrorAction, setCookiesAction } from '../actions/customer';
import { getCoockiesParams } from '../login/identityProvider';
import { getAccessToken, getUrlLoginState } from '../selectors';

const VERSION = 'v1.0/';

/**
 * Opens a session with the identity provider. Its cookies sign the customer in to other sites. The response
 * doesn't matter: it may be a web page, since this address is made for browsers.
 */
export function* getCookies() {
  const loginUrl = yield* select(getUrlLoginState);
  const accessToken = yield* select(getAccessToken);
  try {
    if (!loginUrl || !accessToken) throw new Error('No session to ask for');
    const base = loginUrl.slice(0, Math.max(0, loginUrl.indexOf(VERSION)));
    const sessionUrl = `${base}${VERSION}auth/session`;
    yield* fetchOrThrow(getCoockiesParams(sessionUrl, accessToken), { auth: false, acceptsWebPage: true });
    const cookies = yield* call(getAllCookies, sessionUrl);
    yield* put(setCookiesAction(cookies));
  } catch {
    yield* put(getCookiesErrorAction());
  }
}
