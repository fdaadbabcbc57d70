import { UserModel } from '@/access/models/user';
import { idle } from '@/core/loadState';
import { InsuranceButtonModel } from '@/policies/model/cards/insuranceButton';
import { AdditionalInfoModel } from '@/policies/model/additionalInfo/additionalInfo';
import { insurancesInitialState } from '@/policies/model/state';
import { info } from '@/policies/model/vocabulary/testing';

const anna = new UserModel({ Nome: 'Anna', Cognome: 'Bianchi' });

/** State of `insurances` after pressing the button of policy A, for `mockStore`. */
export const createPressedButtonState = (Tipo: string, values: Record<string, string> = {}, user = anna) => {
  const button = new InsuranceButtonModel({ ChiavePolizza: 'A', Tipo, ...info(values) });
  return {
    ...insurancesInitialState,
    load: false,
    buttons: { ...idle, data: { A: button } },
    additionalInfo: new AdditionalInfoModel(button.info, user, 'A'),
  };
};
