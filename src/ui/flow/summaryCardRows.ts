/*
 * Converts what was entered for a shop, person, date or facility into label and value pairs, in
 * display order. Labels stay text keys for the caller to translate; `t` is needed here just for
 * the role, whose value is itself a text. Missing data is passed on as undefined, so rows keep
 * their place in the list and are left out when drawn.
 */
import { INJURED_PERSONAL_DATA, InjuredRole, type InvolvedPerson } from '@/claims/models/involvedPerson';
import type { TextKey } from '@/core/texts/textKey';

interface Facility {
  name?: string;
  address?: string;
}

/** What a card recaps, by its kind. */
export type SummaryCardContent =
  | { type: 'cartool'; cartool?: Facility }
  | { type: 'witnessesAndInjured' | 'driverAndCounterpart'; person?: InvolvedPerson }
  | { type: 'datePreference'; datePreference?: { fullDate?: string; fullTime?: string } }
  | { type: 'healthFacility'; healthFacility?: Facility };

/** A row whose value is missing isn't drawn; one whose value is empty is. */
type Row = [label: TextKey, value?: string | null];

const roles: Record<string, TextKey> = {
  [InjuredRole.pedestrian]: 'openAccident.people_role_pedestrian',
  [InjuredRole.passenger]: 'openAccident.people_role_passenger',
  [InjuredRole.owner]: 'openAccident.people_role_owner',
};

/**
 * Shared by both kinds of person, so a change here affects both cards.
 */
const contactsOf = ({ fiscalCodeOrVar, address, email, phoneNumber }: InvolvedPerson): Row[] => [
  ['openAccident.people_fiscal_code', fiscalCodeOrVar],
  ['insurances.address', address],
  ['openAccident.people_email', email],
  ['openAccident.people_telephone_number', phoneNumber],
];

export const getSummaryCardRows = (content: SummaryCardContent, t: (key: TextKey) => string): Row[] => {
  switch (content.type) {
    case 'cartool':
      return [
        ['openAccident.car_shop_name', content.cartool?.name],
        ['insurances.address', content.cartool?.address],
      ];
    case 'witnessesAndInjured': {
      // The default lets the code below read fields when no person is given.
      const { person = {} } = content;
      // Only a person of the injured type has a role. Any other type, or a role absent from
      // `roles`, gives undefined, and the row for the role isn't drawn.
      const role = person.type === INJURED_PERSONAL_DATA ? roles[person.injuredRole ?? ''] : undefined;
      // Name and surname are merged, so 'Mario' and 'Rossi' give "Mario Rossi". The template
      // yields a string even when both are missing, so this row always has a value.
      return [
        ['openAccident.people_role', role && t(role)],
        ['openAccident.people_complete_name', `${person.name ?? ''} ${person.surname ?? ''}`],
        ...contactsOf(person),
      ];
    }
    // Unlike the case above, it has no role, and name and surname get a row each, so either can be
    // left out alone.
    case 'driverAndCounterpart': {
      const { person = {} } = content;
      return [
        ['openAccident.people_name', person.name],
        ['openAccident.people_surname', person.surname],
        ...contactsOf(person),
      ];
    }
    case 'datePreference':
      return [
        ['common.date', content.datePreference?.fullDate],
        ['common.timeSlot', content.datePreference?.fullTime],
      ];
    case 'healthFacility':
      return [
        ['booking.booking_health_facility_input_selection_summary_title', content.healthFacility?.name],
        ['insurances.address', content.healthFacility?.address],
      ];
    // Reached only by a kind outside the union, for example from untyped data.
    default:
      throw new Error('summaryType is not supported');
  }
};
