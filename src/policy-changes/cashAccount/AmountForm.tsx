import { useRoute } from '@react-navigation/native';
import { type ReactNode, useState } from 'react';
import { Keyboard } from 'react-native';
import { closeRoute } from '@/core/navigation/navigator';
import { useLocalization } from '@/core/texts/useLocalization';
import { CustomButton } from '@/ui/buttons/CustomButton';
import { CustomInput } from '@/ui/inputs/CustomInput';
import { validators, InputType } from '@/ui/inputs/inputTypes';
import { FormPage } from '@/ui/layout/FormPage';
import { colors } from '@/ui/theme';

interface Props {
  title: string;
  description: string;
  placeholder?: string;
  buttonTitle: string;
  /** `amount` has a decimal point, not a comma. */
  onConfirm: (amount: string) => void;
  children: ReactNode;
}

/** Form with the information on a cash account operation, and its amount. */
export const AmountForm = ({ placeholder, buttonTitle, onConfirm, children, ...page }: Props) => {
  const { t } = useLocalization();
  const { key } = useRoute();
  const [amount, setAmount] = useState('');
  const [isWrong, setIsWrong] = useState(false);

  /** On phones, pressing the button doesn't blur the focused input, so its validation hasn't run yet. */
  const confirm = () => {
    Keyboard.dismiss();
    if (validators.PRICE(amount)) onConfirm(amount);
  };

  return (
    <FormPage
      {...page}
      footer={
        <CustomButton
          buttonStyle={{ backgroundColor: colors.blue_web }}
          disabled={!amount || isWrong}
          onPress={confirm}
          title={buttonTitle}
        />
      }
      onClose={() => closeRoute(key)}
    >
      {children}
      <CustomInput
        appendString={placeholder ? undefined : '€'}
        errorMessage={t('insurances.error_msg_numbers')}
        onChangeText={(_, text) => {
          setAmount(text);
          setIsWrong(false);
        }}
        onErrorText={(_, isValid) => setIsWrong(!isValid)}
        placeholder={placeholder}
        title={t('insurances.amount')}
        type={InputType.PRICE}
      />
    </FormPage>
  );
};
