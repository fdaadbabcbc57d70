import { all, call, put, select } from 'typed-redux-saga';
import { fetchOrThrow } from '@/core/backend/fetchOrThrow';
import { resetMockDataAction } from '@/core/demo/actions';
import { getUseMockData } from '@/core/demo/selectors';
import { encrypt } from '@/core/encryption/encrypt';
import { navigateTo } from '@/core/navigation/navigator';
import { Screens } from '@/core/navigation/screens';
import { getRequestPrivacyFlags } from '@/requests/selectors';
import { failure, success, withLoadingModal } from '@/ui/modals/withLoadingModal';
import type { postRegistrationLoadingAction } from '../actions';
import { checkEmailAlreadyRegistered } from '../checks/checkEmailAlreadyRegistered';
import { getRegistrationBody } from '../getRegistrationBody';

const returnToLogin = () => {
  navigateTo(Screens.login);
  success({
    title: 'Il tuo account è quasi pronto',
    description:
      'Ti abbiamo inviato un’e-mail. Controlla nella tua casella di posta o in quella della posta indesiderata, accedi al link per confermare il tuo account e completare la creazione.',
  })();
};

/** Creates the account. E-mail and password are only sent encrypted. */
export function* postRegistration({
  payload: { client, account },
  apiParams,
}: ReturnType<typeof postRegistrationLoadingAction>) {
  yield* withLoadingModal(function* () {
    const { email, password } = account;
    const [Email, Pwd] = yield* all([call(encrypt, email), call(encrypt, password)]);
    if (!Email || !Pwd) return failure();

    const isDemo = yield* select(getUseMockData);
    const refusal = isDemo ? undefined : yield* checkEmailAlreadyRegistered(email, client.clientCode);
    if (refusal) return refusal;

    const consents = yield* select(getRequestPrivacyFlags);
    const params = { ...getRegistrationBody(client, account, consents), Email, Pwd };
    const { Success } = yield* fetchOrThrow<{ Success?: boolean }>({ ...apiParams, params }, { auth: false });
    if (!Success) return failure();

    if (isDemo) yield* put(resetMockDataAction());
    return returnToLogin;
  });
}
