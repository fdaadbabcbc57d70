import { useStore } from 'react-redux';
import { getUserInformation } from '@/access/selectors';
import type { RootState } from '@/core/state';
import { setAdditionalInfoLoading } from '@/policies/model/actions';
import type { InsuranceButtonModel } from '@/policies/model/cards/insuranceButton';
import { navigateFromButton } from '@/policies/model/cards/navigateFromButton';

/** The way from the action button of a policy, wherever it stands, to the screen that it leads to. */
export const useActionButton = () => {
  const { dispatch, getState } = useStore<RootState>();

  /** The screens behind the button show the record that is made of it. */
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
