import { put, take } from 'typed-redux-saga';
import { AccessEvents } from '@/core/analytics/user';
import { Analytics } from '@/core/analytics/Analytics';
import { fetchAnswer } from '@/core/backend/fetchAnswer';
import { resetMockDataAction, setUseMockDataRegFlow } from '@/core/demo/actions';
import { GET_MOCK_DATA_ERROR, GET_MOCK_DATA_SUCCESS } from '@/core/demo/actionTypes';
import { localeManager } from '@/core/texts/localeManager';
import { failure, success, withLoadingModal } from '@/ui/modals/withLoadingModal';
import { resetPasswordSuccessAction, type resetPasswordLoadingAction } from '../actions/profile';

type Action = ReturnType<typeof resetPasswordLoadingAction>;

/** Resolves to whether the recovery can be shown on demo data. */
function* startDemo(agentId: string) {
  yield* put(setUseMockDataRegFlow({ agentId }));
  const { type } = yield* take([GET_MOCK_DATA_SUCCESS, GET_MOCK_DATA_ERROR]);
  return type === GET_MOCK_DATA_SUCCESS;
}

function* recover({ apiParams }: Action) {
  try {
    const answer = yield* fetchAnswer<{ Success?: boolean }>(apiParams, false);
    if (!answer.Success) return failure({ title: localeManager('auth.reset_pwd_error_title') });

    yield* put(resetPasswordSuccessAction(answer));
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

/** Whatever becomes of a recovery, the demo that it may have started ends with it. */
export function* resetPassword(action: Action) {
  const { isTest } = action.apiParams.params;
  try {
    if (isTest && !(yield* startDemo(isTest))) return;
    yield* withLoadingModal(() => recover(action));
  } finally {
    yield* put(resetMockDataAction());
  }
}
