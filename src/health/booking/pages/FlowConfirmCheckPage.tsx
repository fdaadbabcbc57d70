import { StyleSheet } from 'react-native';
import { useAppDispatch } from '@/core/state';
import { useLocalization } from '@/core/texts/useLocalization';
import { FlowForm } from '@/ui/flow/FlowForm';
import { useFluidLayout } from '@/ui/layout/FluidLayout';
import { Text } from '@/ui/text/Text';
import { colors, fonts } from '@/ui/theme';
import { saveBookingFormBooleanInputAction } from '../actions';
import type { BookingPageProps } from '../host/bookingPageProps';
import { BookingPages, isStay } from '../models/bookingFlow';
import { getFlowTexts } from '../models/flowTexts';

/**
 * Explains what the company doesn't arrange. Customers who continue have booked their hospital stay already.
 */
export const FlowConfirmCheckPage = ({ flow, goToNextPage, goToPrevPage }: BookingPageProps) => {
  const { t } = useLocalization();
  const dispatch = useAppDispatch();
  const { isTabletView } = useFluidLayout();
  const inHospital = isStay(flow);
  const { confirmTitle, confirmText } = getFlowTexts(flow);

  const goOn = () => {
    dispatch(saveBookingFormBooleanInputAction({ key: 'isExtraRecovery', value: !inHospital }));
    if (inHospital) dispatch(saveBookingFormBooleanInputAction({ key: 'isAlreadyBooked', value: true }));
    goToNextPage(inHospital ? BookingPages.examTypeInfoInput : BookingPages.insuredPicker);
  };

  return (
    <FlowForm
      footer={{
        onBackPress: goToPrevPage,
        onNextPress: goOn,
        nextButtonTitle: t('common.buttons.understood'),
      }}
      title={t(confirmTitle)}
    >
      {t(confirmText)
        .split('\n')
        .map((paragraph) => (
          <Text key={paragraph} style={[styles.text, isTabletView && styles.large]}>
            {paragraph}
          </Text>
        ))}
    </FlowForm>
  );
};

const styles = StyleSheet.create({
  text: { color: colors.bk6, fontFamily: fonts.regular, fontSize: fonts.h5Size, lineHeight: 24 },
  large: { fontSize: fonts.h3Size, lineHeight: 32 },
});
