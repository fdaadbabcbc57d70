import { useEffect, useEffectEvent, useRef } from 'react';
import { getUserInformation } from '@/access/selectors';
import { useAppSelector } from '@/core/state';
import { useLocalization } from '@/core/texts/useLocalization';
import { readStoredPhone } from '@/core/validators/contacts';
import { CustomInput, InputType } from '@/ui/inputs/CustomInput';

interface Props {
  value?: string;
  onChange: (phoneNumber: string) => void;
}

/**
 * Starts with the phone number of the customer's record, and follows its changes until the customer types
 * another.
 */
export const PhoneField = ({ value, onChange }: Props) => {
  const { t } = useLocalization();
  const user = useAppSelector(getUserInformation);
  const number = readStoredPhone(user?.cellPhone || user?.phone);
  const offered = useRef<string>(undefined);

  const offer = useEffectEvent((current: string) => {
    if (value === offered.current) onChange(current);
    offered.current = current;
  });
  useEffect(() => {
    if (number) offer(number);
  }, [number]);

  return (
    <CustomInput
      errorMessage={t('common.errors.wrong_phone_number')}
      nativeOnChangeText={onChange}
      title={t('common.inputPhoneNumber')}
      type={InputType.MOBILE}
      value={value}
    />
  );
};
