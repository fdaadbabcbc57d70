import { CVN_AGENCY_DEFAULT, isLusentaEmployee, LSN_AGENCY_DEFAULT } from '@/core/configuration/employees';
import type { ScreenName } from '@/core/navigation/screens';
import { useDocuments } from '@/pension/useDocuments';
import type { InsuranceDetailModel } from '@/policies/model/detail/insuranceDetail';

/** Codes of the questionnaires that employees attach to an additional payment. */
export const ADDITIONAL_PAYMENT_DOC_CODE_UNDER_15K = '01B';
export const ADDITIONAL_PAYMENT_DOC_CODE_OVER_15K = '01A';
export const CHANGE_PAYEE_DOC_CODE = '02';
export const UPDATE_INSURANCE_HOME_DOC_CODE = '03';

/**
 * Finds a document of the company that issued the policy. Loads the documents when `originScreen` opens, with
 * a loading modal.
 */
export const useGetDocuments = ({ raw }: InsuranceDetailModel, originScreen: ScreenName) => {
  const agency = isLusentaEmployee(raw.CodiceAgenziaPolizza) ? LSN_AGENCY_DEFAULT : CVN_AGENCY_DEFAULT;
  const { documents } = useDocuments(agency, { isEmployeeRequest: true, originScreen });

  return (code: string) => documents?.employeeRequests.find((document) => document.code === code);
};
