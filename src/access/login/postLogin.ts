import { put, select } from 'typed-redux-saga';
import { isLusentaBuild } from '@/core/configuration/native';
import { getMockDataLoadingAction } from '@/core/demo/actions';
import { isDemoLogin } from '@/core/validators/agents';
import { untilInterrupted } from '@/core/workers/untilInterrupted';
import { CANCEL_LOGIN_TEST } from '../actionTypes';
import { postLoginSuccess, type LoginCredentials, type postLoginLoading } from '../actions/login';
import { getEnrollmentsLoadingAction } from '../actions/secondFactor';
import { getMfaBaseUrl, getMfaIsEnabledFromRemote } from '../selectors';
import { fetchTokens, getLoginUrlParams } from './identityProvider';
import { checkUserClaim, isReviewUser } from './loginChecks';
import { TRY_LATER } from './loginErrors';
import { failLogin, handleLoginError } from './failLogin';
import { finishLogin } from './finishLogin';

function* signIn(credentials: LoginCredentials, whenTested?: () => void) {
  const { username, password } = credentials;
  const request = fetchTokens((endpoint) => getLoginUrlParams(endpoint, credentials), 1);
  const tokens = yield* credentials.test ? untilInterrupted(request, CANCEL_LOGIN_TEST) : request;

  if (credentials.test) {
    whenTested?.();
    return;
  }
  if (!checkUserClaim(tokens.id_token)) {
    yield* failLogin('Registrati per accedere');
    return;
  }

  const isReviewer = isReviewUser(username);
  const needsSms = isLusentaBuild() && !isReviewer && (yield* select(getMfaIsEnabledFromRemote));
  const factorsUrl = yield* select(getMfaBaseUrl);
  if (needsSms && !factorsUrl) {
    yield* failLogin(TRY_LATER);
    return;
  }

  const { id_token, token_type, access_token, refresh_token } = tokens;
  yield* put(
    postLoginSuccess(id_token, token_type, access_token, refresh_token, username, password, isReviewer),
  );
  // Clears the action's payload: from here on only the state holds the credentials.
  Object.assign(credentials, { username: '', password: '' });

  if (needsSms) yield* put(getEnrollmentsLoadingAction(factorsUrl));
  else yield* finishLogin();
}

export function* postLogin({ payload, callback }: ReturnType<typeof postLoginLoading>) {
  if (isDemoLogin(payload.username, payload.password)) {
    yield* put(getMockDataLoadingAction({ agentId: payload.username }));
    return;
  }
  try {
    yield* signIn(payload, callback);
  } catch (error) {
    yield* handleLoginError(error);
  }
}
