/** The kind of a person who was hurt; such a record tells the role too. */
export const INJURED_PERSONAL_DATA = 'injured-personal-data';

export const InjuredRole = { pedestrian: '02', passenger: '05', owner: '09' } as const;

/** Somebody who took part in an accident, or saw it. */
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

/** Whom a form for a person is about. */
export enum InvolvedPersonRole {
  counterpart,
  witness = 2,
  driver,
}

/** A driver, on either side, or a witness of a claim that is being opened. */
export interface InvolvedPersonData extends InvolvedPerson {
  type: typeof SIMPLE_PERSONAL_DATA;
  nominative: Nominatives;
  name: string;
  surname: string;
}
