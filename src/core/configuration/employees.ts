/** Head-office agencies: their customers are the companies' own employees. */
export const CVN_AGENCY_DEFAULT = '259';
export const LSN_AGENCY_DEFAULT = '905';

export const isLusentaEmployee = (agencyCode?: string) => agencyCode === LSN_AGENCY_DEFAULT;

export const isEmployee = (agencyCode?: string) =>
  agencyCode === CVN_AGENCY_DEFAULT || isLusentaEmployee(agencyCode);
