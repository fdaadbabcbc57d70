import { useAppDispatch } from '@/core/state';
import { useLocalization } from '@/core/texts/useLocalization';
import { CustomInput, InputType } from '@/ui/inputs/CustomInput';
import { FieldGroup } from '@/ui/inputs/FieldGroup';
import { setOpenAccidentPhoneNumberAction } from '../actions';
import type { ClaimDraft } from '../models/claimDraft';

interface Props {
  openAccident: ClaimDraft;
  isOptional?: boolean;
}

export const PhoneField = ({ openAccident, isOptional }: Props) => {
  const { t } = useLocalization();
  const dispatch = useAppDispatch();

  return (
    <FieldGroup isOptional={isOptional} title="openAccident.open_accident_phoneNumber_label">
      <CustomInput
        nativeOnChangeText={(number) => dispatch(setOpenAccidentPhoneNumberAction(number || undefined))}
        title={t('openAccident.open_accident_phoneNumber_placeholder')}
        type={InputType.MOBILE}
        value={openAccident.accidentData?.phoneNumber}
      />
    </FieldGroup>
  );
};
