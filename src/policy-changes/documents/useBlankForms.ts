import { CVN_AGENCY_DEFAULT, isLusentaEmployee, LSN_AGENCY_DEFAULT } from '@/core/configuration/employees';
import type { EmployeePolicy } from '@/core/navigation/routeParams';
import type { ScreenName } from '@/core/navigation/screens';
import { useDocuments } from '@/pension/useDocuments';

/** Codes of the questionnaires that employees attach to an additional payment. */
export const ADDITIONAL_PAYMENT_DOC_CODE_UNDER_15K = '01B';
export const ADDITIONAL_PAYMENT_DOC_CODE_OVER_15K = '01A';
export const CHANGE_PAYEE_DOC_CODE = '02';
export const UPDATE_INSURANCE_HOME_DOC_CODE = '03';

/**
 * Opens a blank form of the company that issued the policy. Loads the forms when `originScreen` opens, with a
 * loading modal.
 */
export const useBlankForms = ({ agencyCode }: EmployeePolicy, originScreen: ScreenName) => {
  const agency = isLusentaEmployee(agencyCode) ? LSN_AGENCY_DEFAULT : CVN_AGENCY_DEFAULT;
  return useDocuments(agency, { isEmployeeRequest: true, originScreen }).openEmployeeForm;
};
