import type { ClientRecord } from '@/access/models/clientRecord';
import { isoDateIn } from '../days';

/** Whoever has it takes part in the wellness programme. */
export const wellnessAgreement = (Polizza: string): ClientRecord['ConvenzioniAttive'] => [
  {
    CodiceConvenzione: 'CW',
    DataInizioValidita: isoDateIn(-90),
    DataFineValidita: isoDateIn(275),
    Polizza,
  },
];
