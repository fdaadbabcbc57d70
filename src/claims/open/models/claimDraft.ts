import type { TextKey } from '@/core/texts/textKey';
import type { InvolvedPerson } from '../../models/involvedPerson';
import type { Place } from './place';

/** What the customer has told of a claim so far. Codes are those of the claims service. */
export interface ClaimDraft {
  accidentData?: {
    place?: Place;
    /** DD/MM/YYYY */
    date?: string;
    authorityCode?: string;
    eventDynamics?: string;
    phoneNumber?: string;
    driverAccidentBaremeCode?: string;
    counterpartAccidentBaremeCode?: string;
  };
  driverData?: { code?: string; personalData?: InvolvedPerson };
  counterpartData?: { code?: string; vehiclePlate?: string; personalData?: InvolvedPerson };
  agreementData?: { signature?: string };
  /** The kind of choice is the key of the text that names it. */
  cartoolData?: { type?: TextKey; name?: string; address?: string };
}
