import type { SagaGenerator } from 'typed-redux-saga';
import { Analytics } from '@/core/analytics/analytics';
import { CheckPlateService } from '@/core/analytics/generic';
import { fetchOrThrow } from '@/core/backend/fetchOrThrow';
import { localeManager } from '@/core/texts/localeManager';
import { failure, success, withLoadingModal } from '@/ui/modals/withLoadingModal';
import type { getVerifyPlateInsuranceLoadingAction } from './actions';

type Action = ReturnType<typeof getVerifyPlateInsuranceLoadingAction>;

interface Response {
  VeicoloAssicurato?: boolean;
}

const { passed, notPassed, unavailable } = CheckPlateService;

const endings = {
  [passed]: () => success({ title: localeManager('services.plateVerification.vehicle_insuranced') }),
  [notPassed]: () => failure({ title: localeManager('services.plateVerification.no_vehicle_insuranced') }),
  [unavailable]: () => failure({ title: localeManager('services.plateVerification.service_unavailable') }),
};

function* fetchPlateCheck(apiParams: Action['apiParams']): SagaGenerator<CheckPlateService> {
  try {
    const response = yield* fetchOrThrow<Response | ''>(apiParams, { auth: false });
    if (!response) return unavailable;
    return response.VeicoloAssicurato === true ? passed : notPassed;
  } catch {
    return unavailable;
  }
}

export function* getVerifyPlateInsurance({ apiParams }: Action) {
  yield* withLoadingModal(function* () {
    const outcome = yield* fetchPlateCheck(apiParams);
    Analytics.generic.checkPlate(outcome);
    return endings[outcome]();
  });
}
