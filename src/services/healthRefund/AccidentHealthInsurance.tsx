/*
 * Lists the policies that the selector finds eligible and passes the id of the picked one to the
 * options screen, which loads that policy itself. The stored `accident` flag decides whether the
 * explanation opens by itself.
 */
import { ServiceType } from '@/core/kinds/serviceType';
import { navigateTo } from '@/core/navigation/navigator';
import { Screens } from '@/core/navigation/screens';
import { useAppSelector } from '@/core/state';
import { getInsuranceAccidentHealth } from '@/policies/model/selectors/eligible';
import { PolicyPicker } from '@/policies/screens/lists/PolicyPicker';
import { useServiceInfo } from '../info/useServiceInfo';

/** Lets the customer choose the policy for a health refund. */
export const AccidentHealthInsurance = () => {
  const policies = useAppSelector(getInsuranceAccidentHealth);
  const isUnderstood = useAppSelector(({ tooltips }) => tooltips.accident);
  // Passes no `onExplained`, because `ServicesInfo` stores the `accident` flag when the customer
  // confirms.
  useServiceInfo(ServiceType.accidentHealth, !isUnderstood);

  return (
    <PolicyPicker
      onPick={({ id }) => navigateTo(Screens.accidentHealthOptions, { id })}
      policies={policies}
      text="Seleziona la polizza su cui vuoi il rimborso."
      title="Richiedi rimborso salute"
    />
  );
};
