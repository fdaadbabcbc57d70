import { delay, put, select, type SagaGenerator } from 'typed-redux-saga';
import type { ApiParams } from '@/core/backend/apiParams';
import { ApiPaths } from '@/core/backend/apiPaths';
import { warnOfUnavailableService } from '@/core/backend/warn';
import { CVN_AGENCY_DEFAULT } from '@/core/configuration/employees';
import { resetMockDataAction } from './actions';
import { getMockData } from './selectors';
import type { MockData } from './state';

const PAUSE = 300;

type SubKey = (params: Record<string, unknown>) => unknown;

/** Paths with one recorded answer for each value of a parameter. */
const subKeys: Record<string, SubKey> = {
  [ApiPaths.getInsurancesList]: ({ StatoPolizze }) => StatoPolizze,
  [ApiPaths.getInsuranceDetail]: ({ ChiavePolizza }) => ChiavePolizza,
  [ApiPaths.getAccidentsByInsurance]: ({ ChiavePolizza }) => ChiavePolizza,
  [ApiPaths.getAccidentDetailByAccidentKey]: ({ ChiaveSinistro }) => ChiaveSinistro,
  [ApiPaths.getQuotations]: ({ CodiceProdotto }) => CodiceProdotto,
  [ApiPaths.getDocumentsByInsurance]: ({ ChiavePolizza }) => decodeURIComponent(String(ChiavePolizza)),
  [ApiPaths.getIorpDocuments]: ({ CodiceContrattoPIP }) =>
    CodiceContrattoPIP === CVN_AGENCY_DEFAULT ? 'EMPLOYEE' : 'DEFAULT',
  [ApiPaths.decryptAES]: ({ Data }) => Data,
  [ApiPaths.getDispatcherBaApp]: ({ ServiceId }) => ServiceId,
};

/** Initiatives and campaigns share a path; the segment after the customer's code tells them apart. */
const campaignSegments = ['iniziative', 'campagne'];

/** Answers a call from the recorded answers; resolves to nothing where there is none. */
export function* handleMockData({ apiPath, params = {} }: ApiParams): SagaGenerator<unknown> {
  const mockData = yield* select(getMockData);
  if (!mockData) throw new Error('The demo data has not arrived.');

  const segment = campaignSegments.find((name) => apiPath.includes(name));
  const path = segment ? ApiPaths.getCampaignsUser : apiPath;
  const subKey: SubKey | undefined = segment ? () => segment : subKeys[path];

  if (path in mockData) {
    yield* delay(PAUSE);
    const recorded = mockData[path];
    return subKey ? (recorded as MockData | null)?.[String(subKey(params))] : recorded;
  }
  if (segment) throw new Error('The demo data holds no campaigns.');

  if (path === ApiPaths.getClientUserWeb) {
    warnOfUnavailableService();
    yield* put(resetMockDataAction());
  }
  return undefined;
}
