import { getUserInformation } from '@/access/selectors';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { useLocalization } from '@/core/texts/useLocalization';
import { isValidPhoneNumber } from '@/core/validators/contacts';
import { FlowForm } from '@/ui/flow/FlowForm';
import { OptionCard } from '@/ui/flow/OptionCard';
import { CustomInput, InputType } from '@/ui/inputs/CustomInput';
import { FieldGroup } from '@/ui/inputs/FieldGroup';
import { saveBookingFormStringInputAction } from '../actions';
import type { BookingPageProps } from '../host/bookingPageProps';
import { BookingPages, isStay } from '../models/bookingFlow';
import { getPossibleInsureds } from '../models/possibleInsureds';

/** Patient, and phone number to call back. */
export const InsuredPickerPage = ({ flow, form, goToNextPage, goToPrevPage }: BookingPageProps) => {
  const { t } = useLocalization();
  const dispatch = useAppDispatch();
  const user = useAppSelector(getUserInformation);
  const { selectedInsured, phoneNumber = '' } = form;
  const inHospital = isStay(flow);

  return (
    <FlowForm
      footer={{
        onBackPress: inHospital ? undefined : goToPrevPage,
        onNextPress: () =>
          goToNextPage(inHospital ? BookingPages.flowConfirmCheck : BookingPages.checkAlreadyBooked),
        nextDisabled: !selectedInsured || !isValidPhoneNumber(phoneNumber),
      }}
      title={t('booking.booking_insured_picker_title')}
    >
      {getPossibleInsureds(user, flow.policy).map((name, index) => (
        <OptionCard
          active={name === selectedInsured}
          id={name}
          key={index}
          onPress={(value) => dispatch(saveBookingFormStringInputAction({ key: 'selectedInsured', value }))}
          title={name}
        />
      ))}
      <FieldGroup title="booking.booking_insured_picker_phone_number_label">
        <CustomInput
          nativeOnChangeText={(value) =>
            dispatch(saveBookingFormStringInputAction({ key: 'phoneNumber', value }))
          }
          title={t('booking.booking_insured_picker_phone_number_placeholder')}
          type={InputType.MOBILE}
          value={phoneNumber}
        />
      </FieldGroup>
    </FlowForm>
  );
};
