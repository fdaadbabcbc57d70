import { isLusentaBuild } from '@/core/configuration/native';
import { fromQrCodeToAgentSerialNumber, isValidAgentSerialNumber } from '@/core/validators/agents';
import { getInsuranceFromDataMatrix, isDataMatrix } from '@/policies/model/documents/dataMatrix';

const AGENT_TEMPLATE = `CV${'#'.repeat(26)}`;

/** Returns the policy number or an agent's serial number, or `undefined` for a code that isn't ours. */
export const readPolicyNumber = (code: string) => {
  if (!isDataMatrix(code)) return undefined;
  const serialNumber = fromQrCodeToAgentSerialNumber(code, AGENT_TEMPLATE);
  const isAgent = isValidAgentSerialNumber(serialNumber, isLusentaBuild());
  return isAgent ? serialNumber : getInsuranceFromDataMatrix(code);
};
