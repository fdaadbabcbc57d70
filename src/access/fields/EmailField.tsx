import type { ComponentProps } from 'react';
import { useLocalization } from '@/core/texts/useLocalization';
import { CustomInput, InputType } from '@/ui/inputs/CustomInput';

export const EmailField = <Id extends string>(props: ComponentProps<typeof CustomInput<Id>>) => {
  const { t } = useLocalization();
  return (
    <CustomInput
      errorMessage={t('auth.errors.err_wrong_email')}
      placeholder={t('auth.shared.input_email_placeholder')}
      title={t('auth.shared.input_email_title')}
      type={InputType.EMAIL_LOGIN}
      {...props}
    />
  );
};
