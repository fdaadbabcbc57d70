import type { ClientRecord } from '@/access/models/clientRecord';
import { inDays } from '../days';

/** Whoever has it takes part in the wellness programme. */
export const wellnessAgreement = (Polizza: string): ClientRecord['ConvenzioniAttive'] => [
  {
    CodiceConvenzione: 'CW',
    DataInizioValidita: inDays(-90),
    DataFineValidita: inDays(275),
    Polizza,
  },
];
