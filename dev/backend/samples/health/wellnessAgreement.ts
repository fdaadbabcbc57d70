import type { ClientRecord } from '@/access/models/clientRecord';
import { isoDateIn } from '../days';

/** Makes its holder a member of the wellness programme. */
export const wellnessAgreement = (Polizza: string): ClientRecord['ConvenzioniAttive'] => [
  {
    CodiceConvenzione: 'CW',
    DataInizioValidita: isoDateIn(-90),
    DataFineValidita: isoDateIn(275),
    Polizza,
  },
];
