import { select, type SagaGenerator } from 'typed-redux-saga';
import { getAccessToken, getUserInformation } from '@/access/selectors';
import { ApiPaths } from '@/core/backend/apiPaths';
import { fetchOrThrow } from '@/core/backend/fetchOrThrow';
import { localeManager } from '@/core/texts/localeManager';
import { isRequired } from '@/core/validators/isRequired';
import { getInsuranceDetailLoadingAction } from '@/policies/model/actions';
import type { InsuranceDetailModel } from '@/policies/model/detail/insuranceDetail';
import { getOrFetchDetail } from '@/policies/model/openPolicy/getOrFetchDetail';
import { failure } from '@/ui/modals/withLoadingModal';
import type { startCuralisLoadingAction } from './actions';
import { getCuralisUrl } from './urls';
import { buildCuralisCreateSessionParams } from './buildCuralisCreateSessionParams';
import { openPartnerPage } from './openPartnerPage';

interface Response {
  CuralisCreateSessionResult?: { Success?: boolean; SessionGuid?: string };
}

function* tryToObtain(key: string): SagaGenerator<InsuranceDetailModel | undefined> {
  try {
    return yield* getOrFetchDetail(getInsuranceDetailLoadingAction(key));
  } catch {
    return undefined;
  }
}

/** Opens the health network for a policy, without changing the policy that is open in the app. */
export function* startCuralis({ payload }: ReturnType<typeof startCuralisLoadingAction>) {
  yield* openPartnerPage(function* () {
    const insurance = yield* tryToObtain(payload.insuranceKey);
    if (!insurance) return failure();

    const user = (yield* select(getUserInformation)) ?? isRequired('user');
    const checkDettaglio = !payload.fromInsuranceDetail;
    const { CuralisCreateSessionResult: session = isRequired('session') } = yield* fetchOrThrow<Response>({
      apiPath: ApiPaths.curalisCreateSession,
      method: 'post',
      params: buildCuralisCreateSessionParams({ user, insurance, checkDettaglio }),
      headers: { 'Content-Type': 'application/json; charset=utf-8' },
      requestClientCode: false,
    });
    if (session.Success !== true) {
      return failure({ title: localeManager('services.curalis.curalis_error'), agencyButton: true });
    }
    // Allow an empty token: the demo has one.
    const accessToken = (yield* select(getAccessToken)) ?? isRequired('accessToken');
    return getCuralisUrl(session.SessionGuid || isRequired('SessionGuid'), accessToken);
  });
}
