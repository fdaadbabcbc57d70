import { put, type SagaGenerator } from 'typed-redux-saga';
import { ensureContractKeys } from '@/access/customer/ensureCustomer';
import type { AgencyModel } from '@/access/models/agency';
import {
  setAdditionalInfoError,
  type setAdditionalInfoLoading,
  setAdditionalInfoSuccess,
} from '../actions/pressedButton';
import { fetchAgency } from '../agencies/fetchAgency';
import { AdditionalInfoModel } from './additionalInfo';

/** Loads the agency for a payment by transfer. If that fails, `additionalInfo` is built without it. */
function* findAgency({ renew, installment }: AdditionalInfoModel): SagaGenerator<AgencyModel | undefined> {
  const code = renew?.traditional ? renew.agencyCode : installment?.agencyCode;
  if (!code) return undefined;
  try {
    return yield* fetchAgency(code);
  } catch {
    return undefined;
  }
}

/** Builds the `additionalInfo` of a pressed button. */
export function* setAdditionals({ payload }: ReturnType<typeof setAdditionalInfoLoading>) {
  try {
    const additionalInfo = new AdditionalInfoModel(payload.info, payload.user, payload.key);
    const agency = yield* findAgency(additionalInfo);
    yield* put(setAdditionalInfoSuccess({ ...additionalInfo, agency }));
    // Without the contract keys, the vouchers haven't loaded either.
    yield* ensureContractKeys();
  } catch {
    yield* put(setAdditionalInfoError());
  }
}
