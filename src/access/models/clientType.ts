export enum ClientType {
  physicalPerson,
  giuridicPerson,
}

/** Whoever is described as anything but a natural person is a company. */
export const getClientType = (description = '') =>
  description && description.toLowerCase() !== 'persona fisica'
    ? ClientType.giuridicPerson
    : ClientType.physicalPerson;
