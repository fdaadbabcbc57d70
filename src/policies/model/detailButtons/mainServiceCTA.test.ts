import { localeManager } from '@/core/texts/localeManager';
import { mockDevice } from '@/platform/testing';
import type { InsuranceDetailModel } from '../detail/insuranceDetail';
import { Sector } from '../vocabulary/sectors';
import { findMainServiceCTA } from './mainServiceCTA';

const booked = { hasBooking: true };
const ofOthers = { isArdeno: true, sector: Sector.v };

test.each<[string, Partial<InsuranceDetailModel>, string | undefined]>([
  ['PER_LA_PREVIDENZA_COMPLEMENTARE', { isPrevinet: true, iorpProduct: '06' }, undefined],
  ['PER_LA_PREVIDENZA_COMPLEMENTARE', { iorpProduct: '06', ...ofOthers }, 'Nuova richiesta'],
  ['PER_LA_PREVIDENZA_COMPLEMENTARE', {}, 'Versamento aggiuntivo'],
  ['PER_LA_PREVIDENZA_COMPLEMENTARE', ofOthers, undefined],
  ['PER_IL_RISPARMIO', {}, 'Versamento aggiuntivo'],
  ['PER_IL_RISPARMIO_E_L_INVESTIMENTO', ofOthers, undefined],
  ['PER_LA_PERSONA_E_LA_FAMIGLIA', { ...booked, ...ofOthers }, 'Prenotazione prestazione'],
  ['PER_LA_PERSONA_E_LA_FAMIGLIA', ofOthers, 'Versamento aggiuntivo'],
  ['PER_LA_PERSONA_E_LA_FAMIGLIA', { sector: Sector.r }, 'Sospensione o Riattivazione'],
  ['PER_L_IMPRESA', { ...booked, ...ofOthers }, 'Prenotazione prestazione'],
  ['PER_LA_PROFESSIONE', ofOthers, undefined],
  ['ALTRO', { sector: Sector.v }, 'Versamento aggiuntivo'],
  ['X', {}, 'Sospensione o Riattivazione'],
  ['PER_LA_CASA', { hasHomeBooking: true, productCode: '25' }, 'Assistenza casa'],
  ['PER_LA_CASA', { productCode: '25' }, 'Apertura sinistro casa'],
  ['PER_LA_CASA', { productCode: '200156' }, 'Sospensione o Riattivazione'],
  ['PER_L_AUTO', { hasTowTruck: true }, 'Richiedi carroattrezzi'],
  ['PER_L_AUTO', {}, 'Apertura sinistro auto'],
  ['PER_I_VIAGGI', {}, 'Apri un sinistro'],
])('a policy of the line %s with %j has the main button "%s"', (labelWebType, parts, title) => {
  mockDevice({});
  const service = findMainServiceCTA({ labelWebType, ...parts } as InsuranceDetailModel);
  expect(service && localeManager(service.label)).toBe(title);
});
