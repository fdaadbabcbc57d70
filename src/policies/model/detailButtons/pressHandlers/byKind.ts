import { Screens } from '@/core/navigation/screens';
import { CardType } from '../../vocabulary/cardType';
import { mopedVehicleCode } from '../../vocabulary/vehicleTypes';
import * as labels from '../../vocabulary/webLabels';
import { openForm, type PressedDetailButton, type PressHandlers } from './shared';

const cash: PressHandlers = {
  [CardType.additionalPayment]: openForm(Screens.additionalPayment),
  [CardType.redemption]: openForm(Screens.redemption),
  [CardType.planManagement]: openForm(Screens.planManagement),
};

const savings: PressHandlers = {
  [CardType.otherRequest]: openForm(Screens.chooseOtherRequestEmployee),
  [CardType.additionalPayment]: openForm(Screens.additionalPaymentEmployee),
  [CardType.redemption]: openForm(Screens.redemptionEmployee),
};

/** Employees have forms for requests that other customers write to their agency. */
const employeesForms: Record<string, PressHandlers | undefined> = {
  [labels.PER_IL_RISPARMIO]: savings,
  [labels.PER_IL_RISPARMIO_E_L_INVESTIMENTO]: savings,
  [labels.PER_L_AUTO]: {
    [CardType.sospension]: openForm(Screens.suspensionOrReactivation),
  },
};

export const getSpecificPressHandlers = ({ insurance, isEmployeeAgency }: PressedDetailButton) => {
  if (insurance.insuranceCash) return cash;
  const hasForms = isEmployeeAgency && insurance.vehicleTypeCode !== mopedVehicleCode;
  return hasForms ? employeesForms[insurance.labelWebType] : undefined;
};
