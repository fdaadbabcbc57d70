import type { SagaGenerator } from 'typed-redux-saga';
import { Analytics } from '@/core/analytics/analytics';
import { CheckPlateService } from '@/core/analytics/generic';
import { fetchOrThrow } from '@/core/backend/fetchOrThrow';
import { localeManager } from '@/core/texts/localeManager';
import { failure, success, withLoadingModal } from '@/ui/modals/withLoadingModal';
import type { getVerifyPlateInsuranceLoadingAction } from './actions';

type Action = ReturnType<typeof getVerifyPlateInsuranceLoadingAction>;

interface Answer {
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
    const answer = yield* fetchOrThrow<Answer | ''>(apiParams, { auth: false });
    if (!answer) return unavailable;
    return answer.VeicoloAssicurato === true ? passed : notPassed;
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
