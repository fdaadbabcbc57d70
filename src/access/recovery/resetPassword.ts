import { put } from 'typed-redux-saga';
import { AccessEvents } from '@/core/analytics/user';
import { Analytics } from '@/core/analytics/analytics';
import { fetchOrThrow } from '@/core/backend/fetchOrThrow';
import { resetMockDataAction } from '@/core/demo/actions';
import { startDemo } from '@/core/demo/startDemo';
import { encrypt } from '@/core/encryption/encrypt';
import { localeManager } from '@/core/texts/localeManager';
import { failure, success, withLoadingModal } from '@/ui/modals/withLoadingModal';
import { resetPasswordSuccessAction, type resetPasswordLoadingAction } from '../actions/profile';

type Action = ReturnType<typeof resetPasswordLoadingAction>;

function* recover({ apiParams }: Action) {
  const { isTest, ...params } = apiParams.params;
  const Email = isTest ? params.Email : yield* encrypt(params.Email);
  if (!Email) return failure();
  try {
    const response = yield* fetchOrThrow<{ Success?: boolean }>(
      { ...apiParams, params: { ...params, Email, isTest } },
      { auth: false },
    );
    if (!response.Success) return failure({ title: localeManager('auth.reset_pwd_error_title') });

    yield* put(resetPasswordSuccessAction(response));
    Analytics.user.onPressEvent(AccessEvents.recoverPassword);
    return success({
      title: localeManager('auth.reset_pwd_success_title'),
      description: localeManager('auth.reset_pwd_success_description'),
      modalProps: { type: 'default', biggerDescription: true },
    });
  } catch {
    return failure({ title: localeManager('agency.errorPleaseTryLater') });
  }
}

/** Also ends the demo that the recovery may have started, whatever its result. */
export function* resetPassword(action: Action) {
  const { isTest } = action.apiParams.params;
  yield* withLoadingModal(function* () {
    if (isTest && !(yield* startDemo(isTest))) return undefined;
    return yield* recover(action);
  });
  yield* put(resetMockDataAction());
}
