import { put } from 'typed-redux-saga';
import { fetchOrThrow } from '@/core/backend/fetchOrThrow';
import { failure, success, withLoadingModal } from '@/ui/modals/withLoadingModal';
import { changePasswordSuccessAction, type changePasswordLoadingAction } from '../actions/profile';

const RETRY = 'Si è verificato un errore, riprova';

export function* changePassword({ apiParams }: ReturnType<typeof changePasswordLoadingAction>) {
  yield* withLoadingModal(function* () {
    try {
      const response = yield* fetchOrThrow<{ Success?: boolean; DescrizioneErrore?: string }>(apiParams);
      if (!response.Success) return failure({ title: response.DescrizioneErrore || RETRY });

      yield* put(changePasswordSuccessAction(response));
      return success({ title: 'Password modificata con successo' });
    } catch {
      return failure({ title: RETRY });
    }
  });
}
