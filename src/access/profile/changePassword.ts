import { put } from 'typed-redux-saga';
import { ApiPaths } from '@/core/backend/apiPaths';
import { fetchOrThrow } from '@/core/backend/fetchOrThrow';
import { failure, success, withLoadingModal } from '@/ui/modals/withLoadingModal';
import { changePasswordSuccessAction, type changePasswordLoadingAction } from '../actions/profile';
import { ensureCustomer } from '../customer/ensureCustomer';

const RETRY = 'Si è verificato un errore, riprova';

export function* changePassword({ payload }: ReturnType<typeof changePasswordLoadingAction>) {
  yield* withLoadingModal(function* () {
    try {
      const user = yield* ensureCustomer();
      const response = yield* fetchOrThrow<{ Success?: boolean; DescrizioneErrore?: string }>({
        apiPath: ApiPaths.changePassword,
        method: 'post',
        params: { IamId: user?.iamId, ...payload },
      });
      if (!response.Success) return failure({ title: response.DescrizioneErrore || RETRY });

      yield* put(changePasswordSuccessAction(response));
      return success({ title: 'Password modificata con successo' });
    } catch {
      return failure({ title: RETRY });
    }
  });
}
