import type { TextKey } from '@/core/texts/textKey';
import { localeManager } from '@/core/texts/localeManager';
import { summaryRow } from '@/ui/flow/summaryRow';
import { INJURED_PERSONAL_DATA, InjuredRole, type InvolvedPerson } from './involvedPerson';

const roles: Record<string, TextKey> = {
  [InjuredRole.pedestrian]: 'openAccident.people_role_pedestrian',
  [InjuredRole.passenger]: 'openAccident.people_role_passenger',
  [InjuredRole.owner]: 'openAccident.people_role_owner',
};

const contactsOf = ({ fiscalCodeOrVar, address, email, phoneNumber }: InvolvedPerson) => [
  summaryRow('openAccident.people_fiscal_code', fiscalCodeOrVar),
  summaryRow('insurances.address', address),
  summaryRow('openAccident.people_email', email),
  summaryRow('openAccident.people_telephone_number', phoneNumber),
];

export const getCartoolRows = ({ name, address }: { name?: string; address?: string } = {}) => [
  summaryRow('openAccident.car_shop_name', name),
  summaryRow('insurances.address', address),
];

export const getWitnessOrInjuredRows = (person: InvolvedPerson = {}) => {
  const role = person.type === INJURED_PERSONAL_DATA ? roles[person.injuredRole ?? ''] : undefined;
  return [
    summaryRow('openAccident.people_role', role && localeManager(role)),
    summaryRow('openAccident.people_complete_name', `${person.name ?? ''} ${person.surname ?? ''}`),
    ...contactsOf(person),
  ];
};

export const getDriverRows = (person: InvolvedPerson = {}) => [
  summaryRow('openAccident.people_name', person.name),
  summaryRow('openAccident.people_surname', person.surname),
  ...contactsOf(person),
];
