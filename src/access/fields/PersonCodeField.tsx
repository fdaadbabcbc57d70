import type { ComponentProps } from 'react';
import { useLocalization } from '@/core/texts/useLocalization';
import { CustomInput, InputType } from '@/ui/inputs/CustomInput';

/** Fiscal code or VAT number. Agents enter their serial number here. */
export const PersonCodeField = <Id extends string>(props: ComponentProps<typeof CustomInput<Id>>) => {
  const { t } = useLocalization();
  return (
    <CustomInput
      autoCapitalize="words"
      errorMessage={t('auth.errors.err_wrong_cf_piva')}
      placeholder={t('auth.shared.input_fiscal_code_placeholder')}
      title={t('auth.shared.input_fiscal_code_title')}
      type={InputType.FISCAL_CODE_OR_VAR_REG}
      {...props}
    />
  );
};
