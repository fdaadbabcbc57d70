import { getInitialConfiguration } from '@/core/configuration/native';
import { getTimestamp } from '@/core/formatters/dates';
import type { Press } from '../press';

/** Event codes by stage of the renewal (`fasciaRinnovo`). */
const events: Record<string, string | undefined> = { 2: '2RW1', 3: '2RW2', 4: '2RW3' };
const FIRST_EVENT = '2RW1';

/**
 * The event that registers a renewal. Undefined if the customer has no contract key at the policy's agency.
 * `ImportoCoupon` is the amount that a voucher pays, such as "50,00".
 */
export const getRenewRequest = ({ info, user, key }: Press, ImportoCoupon?: string) => {
  const CodiceAgenzia = info.agenziaPolizza;
  const Knmnv = user.knmnv?.find(({ agencyId, knmnv }) => agencyId === CodiceAgenzia && knmnv)?.knmnv;
  if (!Knmnv) return undefined;

  return {
    Evento: {
      IdProcesso: '2RW',
      IdEvento: events[info.fasciaRinnovo ?? ''] ?? FIRST_EVENT,
      Note: '',
      Timestamp: getTimestamp(),
      ImportoCoupon,
    },
    Polizza: { NumeroPolizza: info.polizzaEstesa, RamoOrdinamento: info.ramoOrdinamento },
    Preventivo: {
      UtenzaWeb: user.clientCode,
      CodiceAgenzia,
      Knmnv,
      CodiceCampagna: getInitialConfiguration().company,
    },
    ChiavePolizza: key,
  };
};
