import type { AccidentType } from '@/core/kinds/accidentType';
import type { InsuranceTypes } from '@/core/kinds/insuranceTypes';
import type { EmployeeRequestType, RequestType } from '@/core/kinds/requestTypes';

/** What a customer asks of an agency. The files of the form in front go with it. */
export interface AgencyRequest {
  requestType: RequestType;
  message?: string;
  insuranceNumber?: string;
  /** The customer's own agency unless told. */
  CodiceAgenzia?: string;
  /** Of a policy that the companies' own agencies hold. */
  employeeRequestType?: EmployeeRequestType;
  /** Of a claim that is reported as a text, and of its policy. */
  accidentType?: AccidentType;
  insuranceType?: InsuranceTypes;
  /** Runs as soon as the agency has it. */
  onSent?: () => void;
  /** Runs once the customer has read the confirmation. */
  action?: () => void;
}
