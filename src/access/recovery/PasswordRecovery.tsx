import { useEffect, useState } from 'react';
import { useResetDemo } from '@/core/demo/useResetDemo';
import { useAppDispatch } from '@/core/state';
import { useLocalization } from '@/core/texts/useLocalization';
import { isValidLoginField, isDemoLogin } from '@/core/validators/agents';
import { isValidFiscalCodeOrVarReg } from '@/core/validators/fiscalCode';
import { blurWithKeyboard } from '@/platform/input/keyboard';
import { CustomButton } from '@/ui/buttons/CustomButton';
import { FormPage } from '@/ui/layout/FormPage';
import { resetPasswordLoadingAction } from '../actions/profile';
import { EmailField } from '../fields/EmailField';
import { PersonCodeField } from '../fields/PersonCodeField';
import { readPersonCode } from '../fields/readPersonCode';

type Field = 'email' | 'cf';

export const PasswordRecovery = () => {
  const { t } = useLocalization();
  const dispatch = useAppDispatch();
  const [texts, setTexts] = useState({ email: '', cf: '' });
  /** Validity of each field when it last lost the focus. */
  const [areValid, setAreValid] = useState({ email: false, cf: false });
  const { email, cf } = texts;
  useResetDemo();
  useEffect(blurWithKeyboard, []);

  const isDemo = isDemoLogin(email, cf);
  // A text can change after that check while the keyboard is still open.
  const isStillValid = isValidLoginField(email) && isValidFiscalCodeOrVarReg(cf);
  const canSend = isDemo || (areValid.email && areValid.cf && isStillValid);

  const field = {
    onChangeText: (id: Field, text: string) => setTexts((typed) => ({ ...typed, [id]: text })),
    onErrorText: (id: Field, isValid: boolean) => setAreValid((known) => ({ ...known, [id]: isValid })),
  };

  const send = () => {
    const { fiscalCode: CodiceFiscale, pIva: PartitaIva } = readPersonCode(cf);
    dispatch(
      resetPasswordLoadingAction({
        Email: email,
        CodiceFiscale,
        PartitaIva,
        isTest: isDemo ? cf : undefined,
      }),
    );
  };

  return (
    <FormPage
      footer={
        <CustomButton disabled={!canSend} onPress={send} title={t('auth.recoverPassword.btn_send_request')} />
      }
      title={t('auth.recoverPassword.recover_password')}
    >
      <EmailField {...field} id="email" value={email} />
      <PersonCodeField {...field} autoCapitalize="characters" id="cf" value={cf} />
    </FormPage>
  );
};
