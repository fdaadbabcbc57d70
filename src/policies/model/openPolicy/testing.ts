import { getUrl, getPayload, type MockResponses, respondAfter } from '@/core/backend/testing';
import { actionWatcher as pensionWatcher } from '@/pension/watcher';
import type { DetailRecord } from '../detail/detailRecord';
import { minimalDetailRecord } from '../detail/testing';
import { runPolicyWorkers } from '../testing';

export const car: Partial<DetailRecord> = { EtichettaWeb: "Per l'auto", CodiceTariffa: 'T' };

export const agency = { CodiceAgenzia: '100' };

/** Runs the policy workers with a backend that has these policies, by key. */
export const runWithPolicies = (
  policies: Record<string, Partial<DetailRecord>>,
  others: MockResponses = {},
) => {
  const app = runPolicyWorkers(
    {
      GetDettaglioEstesoPolizza: ({ ChiavePolizza }) =>
        respondAfter(100, { data: { ...minimalDetailRecord, ...policies[String(ChiavePolizza)] } }),
      GetAgenziaByCodiceCRM: ({ CodiceAgenzia }) => respondAfter(80, { data: { ...agency, CodiceAgenzia } }),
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
