import { hasResponse } from '@/core/backend/hasResponse';
import { fetchGen } from '@/core/backend/fetchGen';
import { startDemo } from '@/core/demo/startDemo';
import { withLoadingModal } from '@/ui/modals/withLoadingModal';
import type { getMockClientByEmailLoading } from '../actions';
import { openCredentials } from '../checks/results';
import { ClientTypeCode } from '../state';

/** Demo of the sign-up by e-mail, started by an agent. */
export function* getMockClientByEmail({
  payload: { agentId },
  apiParams,
}: ReturnType<typeof getMockClientByEmailLoading>) {
  yield* withLoadingModal(function* () {
    if (!(yield* startDemo(agentId))) return undefined;
    const client = yield* fetchGen<{ UtenzaWeb: string }>(apiParams, { auth: false });
    // The demo data has no such record: `handleMockData` has already shown an error and ended the demo.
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
