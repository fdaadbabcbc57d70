import type { ComponentProps, ReactNode } from 'react';
import { useLocalization } from '@/core/texts/useLocalization';
import { FlowForm } from '@/ui/flow/FlowForm';
import type { ClaimPageProps } from '../host/claimPageProps';
import { AuthorityField } from './AuthorityField';
import { ClaimFiles } from './ClaimFiles';
import { DateField } from './DateField';
import { DynamicsField } from './DynamicsField';
import { PhoneField } from './PhoneField';
import { useDefaultAuthority } from './useDefaultAuthority';

interface Props extends Pick<ClaimPageProps, 'openAccident' | 'upload'> {
  /** Fields for the place of the accident, if the page has them. */
  place: ReactNode;
  isPhoneOptional?: boolean;
  footer: ComponentProps<typeof FlowForm>['footer'] & object;
}

export const AccidentDataForm = ({ openAccident, upload, place, isPhoneOptional, footer }: Props) => {
  const { t } = useLocalization();
  const setDefaultAuthority = useDefaultAuthority(openAccident);

  const goOn = () => {
    setDefaultAuthority();
    footer.onNextPress();
  };

  return (
    <FlowForm footer={{ ...footer, onNextPress: goOn }} title={t('openAccident.accident_dynamics')}>
      {place}
      <DateField openAccident={openAccident} />
      <AuthorityField openAccident={openAccident} />
      <DynamicsField openAccident={openAccident} />
      <PhoneField isOptional={isPhoneOptional} openAccident={openAccident} />
      <ClaimFiles isOptional title="openAccident.upload_photo_expense_report" upload={upload} />
    </FlowForm>
  );
};
