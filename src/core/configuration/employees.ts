/** The agencies of the two companies' own directions, to which their employees belong. */
export const CVN_AGENCY_DEFAULT = '259';
export const LSN_AGENCY_DEFAULT = '905';

export const isLusentaEmployee = (agencyCode?: string) => agencyCode === LSN_AGENCY_DEFAULT;

export const isEmployee = (agencyCode?: string) =>
  agencyCode === CVN_AGENCY_DEFAULT || isLusentaEmployee(agencyCode);
