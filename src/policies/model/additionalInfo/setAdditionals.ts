import { put, type SagaGenerator } from 'typed-redux-saga';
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
  } catch {
    yield* put(setAdditionalInfoError());
  }
}
