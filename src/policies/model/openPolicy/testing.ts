import { getUrl, getPayload, type MockResponses, type MockResponse } from '@/core/backend/testing';
import { actionWatcher as pensionWatcher } from '@/pension/watcher';
import type { DetailRecord } from '../detail/detailRecord';
import { minimalDetailRecord } from '../detail/testing';
import { runPolicyWorkers } from '../testing';

export const car: Partial<DetailRecord> = { EtichettaWeb: "Per l'auto", CodiceTariffa: 'T' };

const after = (milliseconds: number, data: unknown) =>
  new Promise<MockResponse>((resolve) => setTimeout(() => resolve({ data }), milliseconds));

export const agency = { CodiceAgenzia: '100' };

/** Runs the policy workers with a backend that has these policies, by key. */
export const runWithPolicies = (
  policies: Record<string, Partial<DetailRecord>>,
  others: MockResponses = {},
) => {
  const app = runPolicyWorkers(
    {
      GetDettaglioEstesoPolizza: ({ ChiavePolizza }) =>
        after(100, { ...minimalDetailRecord, ...policies[String(ChiavePolizza)] }),
      GetAgenziaByCodiceCRM: ({ CodiceAgenzia }) => after(80, { ...agency, CodiceAgenzia }),
      'GetDocumentiByPolizza/v1.0': { data: { GetDocumentiByPolizzaResult: [{ Etichetta: 'Condizioni' }] } },
      GetListaTicketIORP: ({ NumeroPolizza }) => ({
        data: { Success: true, Tickets: { IORPTicket: [`of ${NumeroPolizza}`] } },
      }),
      ...others,
    },
    {},
    pensionWatcher,
  );
  return {
    ...app,
    policy: () => app.insurances().insurance,
    requestsTo: (path: string) => app.sent.filter((call) => getUrl(call).includes(path)).map(getPayload),
  };
};
