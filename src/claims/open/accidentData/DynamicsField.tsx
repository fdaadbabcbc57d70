import { useAppDispatch } from '@/core/state';
import { useLocalization } from '@/core/texts/useLocalization';
import { CustomInput } from '@/ui/inputs/CustomInput';
import { FieldGroup } from '@/ui/inputs/FieldGroup';
import { setOpenAccidentEventDynamicsAction } from '../actions';
import type { ClaimDraft } from '../models/claimDraft';

export const DynamicsField = ({ openAccident }: { openAccident: ClaimDraft }) => {
  const { t } = useLocalization();
  const dispatch = useAppDispatch();

  return (
    <FieldGroup isOptional title="openAccident.event_dynamics">
      <CustomInput
        autoCapitalize="sentences"
        height={120}
        multiline
        nativeOnChangeText={(text) => dispatch(setOpenAccidentEventDynamicsAction(text))}
        numberOfLines={10}
        placeholder={t('openAccident.describe_dynamics')}
        value={openAccident.accidentData?.eventDynamics}
      />
    </FieldGroup>
  );
};
