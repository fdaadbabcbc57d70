import { useAppDispatch } from '@/core/state';
import type { TextKey } from '@/core/texts/textKey';
import { useLocalization } from '@/core/texts/useLocalization';
import { FlowForm } from '@/ui/flow/FlowForm';
import { CustomInput } from '@/ui/inputs/CustomInput';
import { FieldGroup } from '@/ui/inputs/FieldGroup';
import { LoadingOverlay } from '@/ui/loading/LoadingOverlay';
import { colors } from '@/ui/theme';
import { saveBookingFormExamTypeInfoInputAction, saveBookingFormHealthFacilityInputAction } from '../actions';
import type { BookingPageProps } from '../host/bookingPageProps';
import { BookingPages, isStay } from '../models/bookingFlow';
import { type ExamTypeInfo, isExamTypeInfoSet } from '../models/bookingForm';
import { getBookingPageTitle } from '../models/bookingRecap';
import { getFlowTexts } from '../models/flowTexts';
import { ExamSearchField } from './ExamSearchField';

/** Exam or treatment, and the doctor if there is one. */
export const ExamTypeInfoInputPage = ({
  flow,
  form,
  exams,
  goToNextPage,
  goToPrevPage,
}: BookingPageProps) => {
  const { t } = useLocalization();
  const dispatch = useAppDispatch();
  const { examTypeInfo: exam = {}, healthFacilityInfo: facility, isAlreadyBooked } = form;

  const changeField = (key: keyof ExamTypeInfo, text: string) => {
    const isOtherExam = key === 'name' && text !== (exam.name ?? '');
    dispatch(saveBookingFormExamTypeInfoInputAction({ key, value: text || undefined }));
    // Remove the facility: it may not offer the new exam.
    if (isOtherExam && facility) dispatch(saveBookingFormHealthFacilityInputAction());
  };

  const input = (key: keyof ExamTypeInfo, title: TextKey) => ({
    nativeOnChangeText: (text: string) => changeField(key, text),
    title: t(title),
    value: exam[key],
  });

  if (exams.isLoading) return <LoadingOverlay spinnerColor={colors.blue_web} style={loading} />;
  return (
    <FlowForm
      footer={{
        onBackPress: goToPrevPage,
        onNextPress: () => goToNextPage(BookingPages.onsetOfPathologyPicker),
        nextDisabled: !isExamTypeInfoSet(form),
      }}
      title={getBookingPageTitle(BookingPages.examTypeInfoInput, flow)}
    >
      {!isStay(flow) && (
        <ExamSearchField
          flow={flow}
          names={exams.names}
          onChoose={(name) => changeField('name', name)}
          value={exam.name}
        />
      )}
      <CustomInput {...input('name', getFlowTexts(flow).examName)} autoCapitalize="sentences" />
      {isAlreadyBooked && (
        <CustomInput
          {...input(
            'doctorFullName',
            'booking.booking_exam_type_info_input_exam_doctor_fullName_placeholder',
          )}
          autoCapitalize="words"
        />
      )}
      <FieldGroup title="booking.booking_exam_type_info_input_exam_notes_label">
        <CustomInput
          {...input('notes', 'booking.booking_exam_type_info_input_exam_notes_placeholder')}
          autoCapitalize="sentences"
          height={120}
          multiline
          numberOfLines={10}
        />
      </FieldGroup>
    </FlowForm>
  );
};

const loading = { height: '100%', backgroundColor: colors.bk3 } as const;
