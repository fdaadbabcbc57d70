import { navigateTo } from '@/core/navigation/navigator';
import { Screens } from '@/core/navigation/screens';
import { CardType } from '../../vocabulary/cardType';
import { mopedVehicleCode } from '../../vocabulary/vehicleTypes';
import * as labels from '../../vocabulary/webLabels';
import type { PressedDetailButton, Presses } from './shared';

const cash: Presses = {
  [CardType.additionalPayment]: () => navigateTo(Screens.additionalPayment),
  [CardType.redemption]: () => navigateTo(Screens.redemption),
  [CardType.planManagement]: () => navigateTo(Screens.planManagement),
};

const savings: Presses = {
  [CardType.otherRequest]: () => navigateTo(Screens.chooseOtherRequestEmployee),
  [CardType.additionalPayment]: () => navigateTo(Screens.additionalPaymentEmployee),
  [CardType.redemption]: () => navigateTo(Screens.redemptionEmployee),
};

/** Where others write to their agency, employees fill in forms. */
const employeesForms: Record<string, Presses | undefined> = {
  [labels.PER_IL_RISPARMIO]: savings,
  [labels.PER_IL_RISPARMIO_E_L_INVESTIMENTO]: savings,
  [labels.PER_L_AUTO]: {
    [CardType.sospension]: () => navigateTo(Screens.suspensionOrReactivation),
  },
};

export const getOwnPresses = ({ insurance, isEmployeeAgency }: PressedDetailButton) => {
  if (insurance.insuranceCash) return cash;
  const hasForms = isEmployeeAgency && insurance.vehicleTypeCode !== mopedVehicleCode;
  return hasForms ? employeesForms[insurance.labelWebType] : undefined;
};
