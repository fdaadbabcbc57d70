/** `type` of an injured person. Such a record has an `injuredRole` as well. */
export const INJURED_PERSONAL_DATA = 'injured-personal-data';

export const InjuredRole = { pedestrian: '02', passenger: '05', owner: '09' } as const;

/** Driver, witness or injured person of a claim. */
export interface InvolvedPerson {
  type?: string;
  injuredRole?: string;
  name?: string;
  surname?: string;
  fiscalCodeOrVar?: string;
  address?: string;
  email?: string;
  phoneNumber?: string;
}

export const SIMPLE_PERSONAL_DATA = 'simple-personal-data';

export enum Nominatives {
  physical,
  legal,
}

export enum InvolvedPersonRole {
  counterpart,
  witness = 2,
  driver,
}

/** Driver or witness that the customer enters while opening a claim. */
export interface InvolvedPersonData extends InvolvedPerson {
  type: typeof SIMPLE_PERSONAL_DATA;
  nominative: Nominatives;
  name: string;
  surname: string;
}
