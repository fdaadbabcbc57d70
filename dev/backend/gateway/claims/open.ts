import type { Person } from '../../people';
import { homeGuarantees } from '../../samples/claims/homeGuarantees';
import { platesOf } from '../../samples/policies/plates';
import type { Database } from '../../database';
import type { Call, Endpoint, Endpoints } from '../endpoint';
import { takeFiles } from '../requests/uploads';
import { findNumberedPolicy } from '../policies/findPolicy';

/** A claim that the company hasn't processed yet. */
export interface ClaimDraft {
  policy: string;
  /** Plate number, for claims about a car. */
  plate?: string;
  date: string;
}

const accept = (response: object) => ({ Esito: { CodiceEsito: 'OK' }, ...response });
const reject = (reason: string) => ({
  Esito: { CodiceEsito: 'KO', TabellaSegnalazioni: [{ DescrizioneAnomalia: reason }] },
});

const findFault = ({ policy, plate, date }: ClaimDraft, person: Person, { claimDrafts }: Database) => {
  const found = findNumberedPolicy(person, policy);
  const { DataDecorrenza = '', DataScadenza = '' } = found.record;
  if (plate && !platesOf(found).includes(plate)) return 'La targa non è assicurata con questa polizza.';
  if (date < DataDecorrenza.slice(0, 10) || date > DataScadenza.slice(0, 10))
    return "La polizza non era in vigore alla data dell'evento.";
  if (claimDrafts.some((draft) => draft.policy === policy && draft.plate === plate && draft.date === date))
    return 'Hai già denunciato un sinistro per questa data.';
  return undefined;
};

/** Endpoint that saves a claim, or rejects it with a reason. */
const takeClaims = (required: string[], read: (params: Call['params']) => ClaimDraft): Endpoint => ({
  method: 'post',
  needs: 'token',
  required: ['CodiceCliente', ...required],
  handler: (call, world) => {
    const claim = read(call.params);
    const fault = findFault(claim, call.person, world);
    if (fault) return reject(fault);

    takeFiles(call, world);
    const count = world.claimDrafts.push(claim);
    return accept({ RiferimentoBozza: `B2026${String(count).padStart(5, '0')}` });
  },
});

const aboutCar = ({ DataEvento, SezioneDatiPolizza }: Call['params']): ClaimDraft => ({
  date: DataEvento.slice(0, 10),
  policy: SezioneDatiPolizza.riferimentoPolizzaNSAssicurato,
  plate: SezioneDatiPolizza.targaNSAssicurato,
});

const common = ['DataEvento', 'SezioneDatiPolizza', 'SezioneContatto', 'SessionId', 'SezioneEvento'];

export const openEndpoints: Endpoints = {
  'ws/SinistroApp/1.0/GaranziePolizzaRE': {
    method: 'post',
    needs: 'token',
    required: ['CodiceCliente', 'NumeroPolizza', 'CodiceAgenzia', 'DataEvento'],
    handler: ({ person, params }) => {
      findNumberedPolicy(person, params.NumeroPolizza);
      return accept({ GaranzieCoperte: homeGuarantees });
    },
  },
  'ws/SinistroApp/1.0/PostBozzaSinistroCVT': takeClaims([...common, 'Copertura'], aboutCar),
  'ws/SinistroApp/1.0/PostBozzaSinistroCard': takeClaims(
    [...common, 'SezioneSinistroAutoCard', 'SezioneDanneggiatoVeicoloTerzi'],
    aboutCar,
  ),
  'ws/SinistroApp/1.0/AperturaSXRE': takeClaims(
    ['dataEvento', 'datiPolizza', 'garanziaSelezionata', 'datiEvento', 'sezioneContatto'],
    ({ dataEvento, datiPolizza }) => ({ date: dataEvento.slice(0, 10), policy: datiPolizza.numeroPolizza }),
  ),
};
