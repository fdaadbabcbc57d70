import type { ApiParams } from '@/core/backend/apiParams';
import { ApiPaths } from '@/core/backend/apiPaths';
import { CVN_AGENCY_DEFAULT } from '@/core/configuration/employees';

type SubKey = (params: Record<string, unknown>) => unknown;

/** Paths with one recorded response for each value of a parameter. */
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

/** Initiatives and campaigns share a path: only the segment after the customer's code differs. */
const campaignSegments = ['iniziative', 'campagne'];

/** Path and key under which the response of a call is recorded. */
export const getMockDataKey = ({ apiPath, params = {} }: ApiParams) => {
  const segment = campaignSegments.find((name) => apiPath.includes(name));
  if (segment) return { path: ApiPaths.getCampaignsUser, key: segment };
  const subKey = subKeys[apiPath];
  return { path: apiPath, key: subKey && String(subKey(params)) };
};
