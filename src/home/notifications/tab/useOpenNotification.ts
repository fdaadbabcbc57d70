import { InsuranceTypes } from '@/core/kinds/insuranceTypes';
import { navigateTo } from '@/core/navigation/navigator';
import { Screens } from '@/core/navigation/screens';
import { useInsuranceType } from '@/policies/model/selectors/useInsuranceType';
import { useInsurancesLoadState } from '@/policies/screens/lists/useInsurancesLoadState';
import type { NotificationListItem } from '../models/notification';

const savings = [InsuranceTypes.saves, InsuranceTypes.saveLife];

const readPolicyNumber = (message: string) => /polizza (\d+)/.exec(message)?.[1];

/** Returns a function that opens the screen a notification is about. */
export const useOpenNotification = () => {
  const policies = useInsuranceType(savings);
  const { isLoading, hasFailed } = useInsurancesLoadState(true);

  const openSavings = (number: string) => {
    const policy = policies.find(({ insuranceNumber }) => insuranceNumber === number);
    if (policy) navigateTo(Screens.insurance, { id: policy.id, isActive: true });
    // That screen shows the loading state or the retry button.
    else if (isLoading || hasFailed) navigateTo(Screens.insuranceSelect, { type: InsuranceTypes.saves });
  };

  return ({ isTaxDeclaration, message }: NotificationListItem) => {
    const number = readPolicyNumber(message);
    if (isTaxDeclaration) navigateTo(Screens.insuranceSelect, { onSelectActionType: 'taxDeclaration' });
    else if (number) openSavings(number);
  };
};
