import { select, take, type SagaGenerator } from 'typed-redux-saga';
import { getUserInformation } from '@/access/selectors';
import { ApiPaths } from '@/core/backend/apiPaths';
import { fetchOrThrow } from '@/core/backend/fetchOrThrow';
import { isRequired } from '@/core/validators/isRequired';
import { GET_INSURANCES_ERROR, GET_INSURANCES_SUCCESS } from '@/policies/model/actionTypes';
import type { InsuranceCardModel } from '@/policies/model/cards/insuranceCard';
import { getInsurances, getInsurancesActiveState } from '@/policies/model/selectors/slice';
import { getServices } from '@/services/catalogue/selectors';
import type { startMedvolaV2LoadingAction } from './actions';
import { getMedvolaV2Url } from './urls';
import { buildMXCreateSessionParams } from './buildMXCreateSessionParams';
import { openPartnerPage } from './openPartnerPage';

interface Response {
  Success?: boolean;
  SessionGuid?: string;
}

/** In some lists `insuranceNumber` contains the number with a prefix or suffix. */
const findByNumber = (policies: InsuranceCardModel[], number: string) =>
  policies.find(({ insuranceNumber }) => insuranceNumber === number) ??
  policies.find(({ insuranceNumber }) => insuranceNumber?.includes(number));

/** Without a number, takes the policy that includes the telemedicine. Waits for the policies to load. */
function* findPolicy(pressed?: string): SagaGenerator<InsuranceCardModel> {
  const number = pressed || (yield* select(getServices))?.medvolaInsurance || isRequired('medvolaInsurance');
  while ((yield* select(getInsurancesActiveState)).load) {
    yield* take([GET_INSURANCES_SUCCESS, GET_INSURANCES_ERROR]);
  }
  return findByNumber(yield* select(getInsurances), number) ?? isRequired('insurance');
}

/** Opens the telemedicine of a policy. */
export function* startMedvola({ payload }: ReturnType<typeof startMedvolaV2LoadingAction>) {
  yield* openPartnerPage(function* () {
    const insurance = yield* findPolicy(payload.insuranceNumber);
    const user = (yield* select(getUserInformation)) ?? isRequired('user');
    const { Success, SessionGuid } = yield* fetchOrThrow<Response>({
      apiPath: ApiPaths.medvolaCreateSession,
      method: 'get',
      params: buildMXCreateSessionParams({ type: payload.type, user, insurance }),
      requestClientCode: false,
    });
    return getMedvolaV2Url((Success === true && SessionGuid) || isRequired('SessionGuid'));
  });
}
