import { StyleSheet } from 'react-native';
import { returnToPage } from '@/core/navigation/pagerHolder';
import { Screens } from '@/core/navigation/screens';
import { useAppSelector } from '@/core/state';
import { useLocalization } from '@/core/texts/useLocalization';
import { SummaryCard } from '@/ui/flow/SummaryCard';
import { summaryRow } from '@/ui/flow/summaryRow';
import { Text } from '@/ui/text/Text';
import { colors, fonts } from '@/ui/theme';
import { BookingPages } from '../models/bookingFlow';

/** Explains the empty map. If the search includes a doctor, the name can be changed here. */
export const NoFacilityFound = () => {
  const { t } = useLocalization();
  const { flow, form } = useAppSelector(({ booking }) => booking);
  const doctor = form.examTypeInfo?.doctorFullName;
  const page = flow?.possiblePages.find(({ name }) => name === BookingPages.examTypeInfoInput);

  return (
    <>
      <Text accessibilityLiveRegion="polite" style={styles.text}>
        {t('booking.booking_health_facility_searcher_none_found')}
      </Text>
      {doctor && page && (
        <SummaryCard
          backgroundColor={colors.white}
          editEnabled
          onEditPress={() => returnToPage(Screens.bookingDetails, page.position)}
          rows={[summaryRow('booking.booking_exam_type_info_input_exam_doctor_fullName_placeholder', doctor)]}
        />
      )}
    </>
  );
};

const styles = StyleSheet.create({
  text: { color: colors.white, fontFamily: fonts.bold, fontSize: fonts.h5Size },
});
