import type { SagaGenerator } from 'typed-redux-saga';
import { fetchOrThrow } from '@/core/backend/fetchOrThrow';
import { isNetworkError } from '@/core/backend/httpClient';
import { type ShowResult, withLoadingModal } from '@/ui/modals/withLoadingModal';
import type { getClientByEmailLoading } from '../actions';
import { checkEmail } from '../checks/checkEmail';
import { checkPerson } from '../checks/checkPerson';
import { openCredentials, showGenericError, showCustomerNotFound } from '../checks/results';
import { ClientTypeCode } from '../state';

interface Client {
  Success?: boolean;
  UtenzaWeb?: string | number;
}

type Action = ReturnType<typeof getClientByEmailLoading>;

function* findClient({ apiParams }: Action): SagaGenerator<string | ShowResult> {
  try {
    const { Success, UtenzaWeb } = yield* fetchOrThrow<Client>(apiParams, { auth: false });
    return Success && UtenzaWeb ? String(UtenzaWeb) : showCustomerNotFound;
  } catch (error) {
    // A network error doesn't mean that the customer is unknown.
    return isNetworkError(error) ? showGenericError : showCustomerNotFound;
  }
}

/** Sign-up by e-mail: the e-mail and the person must have no account, and the backend must know them. */
export function* getClientByEmail(action: Action) {
  const { payload: person } = action;
  yield* withLoadingModal(function* () {
    const refusal = (yield* checkEmail(person.email)) ?? (yield* checkPerson(person));
    if (refusal) return refusal;

    const clientCode = yield* findClient(action);
    if (typeof clientCode !== 'string') return clientCode;

    const { physicalPerson, giuridicPerson } = ClientTypeCode;
    const clientTypeCode = person.fiscalCode ? physicalPerson : giuridicPerson;
    return openCredentials({ clientCode, clientTypeCode, name: '-', lastName: '-', ...person });
  });
}
