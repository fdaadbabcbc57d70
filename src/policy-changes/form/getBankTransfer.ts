import { isLusentaEmployee } from '@/core/configuration/employees';
import type { EmployeePolicy } from '@/core/navigation/routeParams';
import type { TextKey } from '@/core/texts/textKey';

/** How to pay the company that insures the employee. */
export const getBankTransfer = ({ agencyCode }: EmployeePolicy): TextKey =>
  isLusentaEmployee(agencyCode) ? 'wft.bank_transfer_905' : 'wft.bank_transfer_259';
