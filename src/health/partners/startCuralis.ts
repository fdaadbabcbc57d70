import { select, type SagaGenerator } from 'typed-redux-saga';
import { getAccessToken, getUserInformation } from '@/access/selectors';
import { ApiPaths } from '@/core/backend/apiPaths';
import { fetchAnswer } from '@/core/backend/fetchAnswer';
import { localeManager } from '@/core/texts/localeManager';
import { isRequired } from '@/core/validators/isRequired';
import { getInsuranceDetailLoadingAction } from '@/policies/model/actions';
import type { InsuranceDetailModel } from '@/policies/model/detail/insuranceDetail';
import { obtainDetail } from '@/policies/model/openPolicy/obtainDetail';
import { failure } from '@/ui/modals/withLoadingModal';
import type { startCuralisLoadingAction } from './actions';
import { getCuralisAddress } from './addresses';
import { buildCuralisCreateSessionParams } from './buildCuralisCreateSessionParams';
import { visitPartner } from './visitPartner';

interface Answer {
  CuralisCreateSessionResult?: { Success?: boolean; SessionGuid?: string };
}

function* tryToObtain(key: string): SagaGenerator<InsuranceDetailModel | undefined> {
  try {
    return yield* obtainDetail(getInsuranceDetailLoadingAction(key));
  } catch {
    return undefined;
  }
}

/** Opens the health network for a policy, and leaves alone whichever is open. */
export function* startCuralis({ payload }: ReturnType<typeof startCuralisLoadingAction>) {
  yield* visitPartner(function* () {
    const insurance = yield* tryToObtain(payload.insuranceKey);
    if (!insurance) return failure();

    const user = (yield* select(getUserInformation)) ?? isRequired('user');
    const checkDettaglio = !payload.fromInsuranceDetail;
    const { CuralisCreateSessionResult: session = isRequired('session') } = yield* fetchAnswer<Answer>({
      apiPath: ApiPaths.curalisCreateSession,
      method: 'post',
      params: buildCuralisCreateSessionParams({ user, insurance, checkDettaglio }),
      headers: { 'Content-Type': 'application/json; charset=utf-8' },
      requestClientCode: false,
    });
    if (session.Success !== true) {
      return failure({ title: localeManager('services.curalis.curalis_error'), agencyButton: true });
    }
    // The demo's is empty.
    const accessToken = (yield* select(getAccessToken)) ?? isRequired('accessToken');
    return getCuralisAddress(session.SessionGuid || isRequired('SessionGuid'), accessToken);
  });
}
