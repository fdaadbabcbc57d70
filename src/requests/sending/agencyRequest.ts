import type { AccidentType } from '@/core/kinds/accidentType';
import type { InsuranceTypes } from '@/core/kinds/insuranceTypes';
import type { EmployeeRequestType, RequestType } from '@/core/kinds/requestTypes';

/** Request to an agency. The files of the active form are sent with it. */
export interface AgencyRequest {
  requestType: RequestType;
  message?: string;
  insuranceNumber?: string;
  /** By default the customer's own agency. */
  CodiceAgenzia?: string;
  /** Only for policies held by the companies' own agencies. */
  employeeRequestType?: EmployeeRequestType;
  /** Only for claims that are sent as text: types of the claim and of its policy. */
  accidentType?: AccidentType;
  insuranceType?: InsuranceTypes;
  /** Called as soon as the agency has received the request. */
  onSent?: () => void;
  /** Called when the customer closes the confirmation. */
  action?: () => void;
}
