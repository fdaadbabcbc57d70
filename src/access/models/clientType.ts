export enum ClientType {
  physicalPerson,
  giuridicPerson,
}

/** Every description other than "persona fisica" means a company. */
export const getClientType = (description = '') =>
  description && description.toLowerCase() !== 'persona fisica'
    ? ClientType.giuridicPerson
    : ClientType.physicalPerson;
