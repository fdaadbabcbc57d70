/*
 * Creates claims on a policy, each as a short record for lists and a detail. Both share the same
 * keys and are derived from one status, but the record reduces open statuses to APERTO. Whether
 * the claim is open or paid then decides the closing date, the amount, the history and the
 * expert's progress.
 */
import type { AccidentRecord } from '@/policies/model/claims/accident';
import type { AccidentDetailRecord, AssignmentRecord } from '@/policies/model/claims/accidentDetail';
import { APERTO, CHIUSO, EMISSIONE_MANDATO, openStatuses } from '@/policies/model/claims/statuses';
import { isoDateIn } from '../days';
import type { Policy } from './policies';

const expert = (status: string): AssignmentRecord => ({
  DescrizioneTipoIncarico: 'Perito',
  DescrizioneWebStatoIncarico: status,
  CognomeIncaricato: 'Orlandi',
  NomeIncaricato: 'Franco',
  EmailIncaricato: 'franco.orlandi@example.it',
  TelefonoIncaricato: '025550777',
});

/**
 * Added only to claims on policies whose card has a plate. It has no first name, email or phone,
 * so these fields can be missing.
 */
const bodyShop: AssignmentRecord = {
  DescrizioneTipoIncarico: 'Carrozzeria',
  DescrizioneWebStatoIncarico: 'Confermato',
  CognomeIncaricato: 'Carrozzeria Moderna',
};

/** Lists report every claim that isn't closed as open; only the detail has its exact status. */
export const createClaim = ({ record: policy }: Policy, status: string, index: number) => {
  const isOpen = openStatuses.includes(status);
  // Any closed status counts as paid, as does an issued payment order.
  const isPaid = status === EMISSIONE_MANDATO || !isOpen;
  // For policy 100/1234560, index 0 gives the number 2026/2345601: the last six characters, then
  // the index plus one.
  const keys = {
    ChiaveSinistro: `S/${policy.ChiavePolizza}-${index + 1}`,
    ChiavePolizza: policy.ChiavePolizza,
    NumeroSinistro: `2026/${policy.NumeroPolizza.slice(-6)}${index + 1}`,
  };
  // The accident is dated two days before its report, and a higher index moves both back by a day.
  const record: AccidentRecord = {
    ...keys,
    NomeProdotto: policy.NomeProdotto,
    NumeroPolizza: policy.NumeroPolizza,
    EtichettaWeb: policy.EtichettaWeb,
    DataAccadimento: isoDateIn(-42 - index),
    EsitoSinistro: isOpen ? APERTO : status,
  };
  // The history starts with APERTO. A paid claim adds EMISSIONE_MANDATO, and a closed one adds its
  // own status at the end. Other open statuses appear in StatoSinistro but not in the history.
  const detail: AccidentDetailRecord = {
    ...keys,
    NumeroPolizzaBusiness: policy.NumeroPolizza,
    DataDenuncia: isoDateIn(-40 - index),
    DataChiusura: isOpen ? undefined : isoDateIn(-5),
    StatoSinistro: status,
    ImportoLiquidato: isPaid ? 830 : undefined,
    StoricoStati: [APERTO, ...(isPaid ? [EMISSIONE_MANDATO] : []), ...(isOpen ? [] : [status])],
    Incarichi: [expert(isPaid ? 'Espletato' : 'Aperto'), ...(policy.Targa ? [bodyShop] : [])],
    CodiceCLD: '12',
    DescrizioneCLD: 'Centro di liquidazione Nord',
  };
  // The cast widens the type so that claims without a detail fit in the same lists, and readers
  // have to handle undefined.
  return { record, detail: detail as AccidentDetailRecord | undefined };
};

/**
 * Indexes 50 and 51 keep the keys apart from those of a policy's ordinary claims, which must stay
 * below 50.
 */
export const createClaimsWithoutDetail = (policy: Policy) =>
  [APERTO, CHIUSO].map((status, index) => ({
    ...createClaim(policy, status, 50 + index),
    detail: undefined,
  }));
