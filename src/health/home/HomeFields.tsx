import { useAppDispatch } from '@/core/state';
import { useLocalization } from '@/core/texts/useLocalization';
import { FieldGroup } from '@/ui/inputs/FieldGroup';
import { CustomInput, InputType } from '@/ui/inputs/CustomInput';
import { CustomPicker } from '@/ui/pickers/CustomPicker';
import { saveBookingHomeFormInputByKeyAction } from '../booking/actions';
import { type HomeForm, professionItems } from './homeForm';

/** Fields for the kind of craftsman, the reason and the phone number. */
export const HomeFields = ({ form }: { form: HomeForm }) => {
  const { t } = useLocalization();
  const dispatch = useAppDispatch();
  const save = (input: Parameters<typeof saveBookingHomeFormInputByKeyAction>[0]) =>
    dispatch(saveBookingHomeFormInputByKeyAction(input));

  return (
    <>
      <CustomPicker
        data={professionItems.map(({ label, value }) => ({ label: t(label), value }))}
        onChange={(_, value) => save({ key: 'professional', value: value === '-' ? undefined : value })}
        title={t('homeAssistance.home_booking_professional_selection_profession')}
        value={form.professional ?? '-'}
      />
      <FieldGroup title="homeAssistance.home_booking_professional_cause_of_activation">
        <CustomInput
          autoCapitalize="sentences"
          height={120}
          multiline
          nativeOnChangeText={(value) => save({ key: 'activationCausal', value })}
          numberOfLines={10}
          title="Descrivi il problema"
          value={form.activationCausal}
        />
      </FieldGroup>
      <FieldGroup title="homeAssistance.home_booking_professional_phone_number_label">
        <CustomInput
          nativeOnChangeText={(value) => save({ key: 'phoneNumber', value })}
          title={t('homeAssistance.home_booking_professional_phone_number_placeholder')}
          type={InputType.MOBILE}
          value={form.phoneNumber}
        />
      </FieldGroup>
    </>
  );
};
