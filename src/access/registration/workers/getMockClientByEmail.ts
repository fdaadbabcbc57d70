import { put } from 'typed-redux-saga';
import { fetchAnswer } from '@/core/backend/fetchAnswer';
import { resetMockDataAction } from '@/core/demo/actions';
import { startDemo } from '@/core/demo/startDemo';
import { getClientByEmailSuccess, type getMockClientByEmailLoading } from '../actions';
import { openCredentials } from '../checks/endings';
import { ClientTypeCode } from '../state';

/** An agent shows the sign-up by e-mail. */
export function* getMockClientByEmail({
  payload: { agentId },
  apiParams,
}: ReturnType<typeof getMockClientByEmailLoading>) {
  if (!(yield* startDemo(agentId))) return;
  try {
    const { UtenzaWeb: clientCode } = yield* fetchAnswer<{ UtenzaWeb: string }>(apiParams, { auth: false });
    const clientTypeCode = ClientTypeCode.giuridicPerson;
    yield* put(getClientByEmailSuccess({ clientCode, clientTypeCode, name: '-', lastName: '-' }));
    openCredentials();
  } catch {
    yield* put(resetMockDataAction());
  }
}
