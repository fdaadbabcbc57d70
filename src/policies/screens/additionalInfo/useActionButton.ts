import { useStore } from 'react-redux';
import { getUserInformation } from '@/access/selectors';
import type { RootState } from '@/core/state';
import { setAdditionalInfoLoading } from '@/policies/model/actions';
import type { InsuranceButtonModel } from '@/policies/model/cards/insuranceButton';
import { navigateFromButton } from '@/policies/model/cards/navigateFromButton';

/** Handles the action button of a policy: loads its `additionalInfo` and opens its screen. */
export const useActionButton = () => {
  const { dispatch, getState } = useStore<RootState>();

  /** Loads the data that the button's screen shows. */
  const loadAdditionalInfo = (button: InsuranceButtonModel) => {
    const user = getUserInformation(getState());
    if (user) dispatch(setAdditionalInfoLoading(user, button.info, button.key));
  };

  const press = (button: InsuranceButtonModel) => {
    loadAdditionalInfo(button);
    navigateFromButton(button);
  };

  return { press, loadAdditionalInfo };
};
