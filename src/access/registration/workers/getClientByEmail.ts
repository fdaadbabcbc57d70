import type { SagaGenerator } from 'typed-redux-saga';
import { fetchAnswer } from '@/core/backend/fetchAnswer';
import { withLoadingModal } from '@/ui/modals/withLoadingModal';
import type { getClientByEmailLoading } from '../actions';
import { checkEmail } from '../checks/checkEmail';
import { checkPerson } from '../checks/checkPerson';
import { openCredentials, refuseUnknown } from '../checks/endings';
import { ClientTypeCode } from '../state';

interface Client {
  Success?: boolean;
  UtenzaWeb?: string;
}

type Action = ReturnType<typeof getClientByEmailLoading>;

function* findClient({ apiParams }: Action): SagaGenerator<string | undefined> {
  try {
    const { Success, UtenzaWeb } = yield* fetchAnswer<Client>(apiParams, { auth: false });
    return Success ? UtenzaWeb : undefined;
  } catch {
    return undefined;
  }
}

/** Sign-up by e-mail: neither the address nor the person has an account, and the backend knows them. */
export function* getClientByEmail(action: Action) {
  const { payload: person } = action;
  yield* withLoadingModal(function* () {
    const refusal = (yield* checkEmail(person.email)) ?? (yield* checkPerson(person));
    if (refusal) return refusal;

    const clientCode = yield* findClient(action);
    if (!clientCode) return refuseUnknown;

    const { physicalPerson, giuridicPerson } = ClientTypeCode;
    const clientTypeCode = person.fiscalCode ? physicalPerson : giuridicPerson;
    return openCredentials({ clientCode, clientTypeCode, name: '-', lastName: '-', ...person });
  });
}
