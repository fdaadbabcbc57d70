import { hasResponse } from '@/core/backend/answers';
import { fetchGen } from '@/core/backend/fetchGen';
import { startDemo } from '@/core/demo/startDemo';
import { withLoadingModal } from '@/ui/modals/withLoadingModal';
import type { getMockClientByEmailLoading } from '../actions';
import { openCredentials } from '../checks/results';
import { ClientTypeCode } from '../state';

/** An agent shows the sign-up by e-mail. */
export function* getMockClientByEmail({
  payload: { agentId },
  apiParams,
}: ReturnType<typeof getMockClientByEmailLoading>) {
  yield* withLoadingModal(function* () {
    if (!(yield* startDemo(agentId))) return undefined;
    const client = yield* fetchGen<{ UtenzaWeb: string }>(apiParams, { auth: false });
    // A demo without this record has ended with a word.
    if (!hasResponse(client)) return undefined;
    return openCredentials({
      clientCode: client.UtenzaWeb,
      clientTypeCode: ClientTypeCode.giuridicPerson,
      name: '-',
      lastName: '-',
      email: agentId,
    });
  });
}
