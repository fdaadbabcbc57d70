import { put, select, take, type SagaGenerator } from 'typed-redux-saga';
import { getKnmnvUserLoadingAction } from '@/access/actions/customer';
import { GET_KNMNV_USER_SUCCESS } from '@/access/actionTypes';
import type { AgencyModel } from '@/access/models/agency';
import { getUserInformation } from '@/access/selectors';
import {
  setAdditionalInfoError,
  setAdditionalInfoLoading,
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

type Press = ReturnType<typeof setAdditionalInfoLoading>;

/**
 * Renewals need the customer's contract keys, which load after the login. Loads them if they are missing,
 * then builds `additionalInfo` again.
 */
function* addContractKeys({ payload: { user, info, key } }: Press) {
  if (user.knmnv) return;
  yield* put(getKnmnvUserLoadingAction(user));
  for (;;) {
    const customer = yield* select(getUserInformation);
    if (customer?.knmnv) return yield* put(setAdditionalInfoLoading(customer, info, key));
    yield* take(GET_KNMNV_USER_SUCCESS);
  }
}

/** Builds the `additionalInfo` of a pressed button. */
export function* setAdditionals(press: Press) {
  const { payload } = press;
  try {
    const additionalInfo = new AdditionalInfoModel(payload.info, payload.user, payload.key);
    const agency = yield* findAgency(additionalInfo);
    yield* put(setAdditionalInfoSuccess({ ...additionalInfo, agency }));
    yield* addContractKeys(press);
  } catch {
    yield* put(setAdditionalInfoError());
  }
}
