import type { ComponentProps } from 'react';
import { useLocalization } from '@/core/texts/useLocalization';
import { CustomInput } from '@/ui/inputs/CustomInput';

export const PolicyNumberField = <Id extends string>(props: ComponentProps<typeof CustomInput<Id>>) => {
  const { t } = useLocalization();
  return (
    <CustomInput
      placeholder={t('auth.shared.insurance_number_placeholder')}
      title={t('auth.shared.insurance_number_title')}
      {...props}
    />
  );
};
