import { StyleSheet } from 'react-native';
import { closeRoute } from '@/core/navigation/navigator';
import type { RouteProps } from '@/core/navigation/routeParams';
import { useAppSelector } from '@/core/state';
import { useLocalization } from '@/core/texts/useLocalization';
import { getInsuranceDetailData } from '@/policies/model/selectors/slice';
import { isSavesInsurance } from '@/policies/model/vocabulary/productLines';
import { NumberedList } from '@/ui/blocks/NumberedList';
import { FormPage } from '@/ui/layout/FormPage';
import { Heading } from '@/ui/text/Heading';
import { Text } from '@/ui/text/Text';
import { colors, fonts, greyText } from '@/ui/theme';
import { getValueNotes } from './getValueNotes';
import { getPaymentNotes } from './noteTexts';

/** Explains the amounts of the open policy. */
export const InsuranceNotes = ({ route: { key } }: RouteProps<'InsuranceNotes'>) => {
  const { t } = useLocalization();
  const { name = '', labelWebType = '', valuesSaves } = useAppSelector(getInsuranceDetailData) ?? {};
  const valueNotes = isSavesInsurance(labelWebType) ? getValueNotes(valuesSaves) : [];

  return (
    <FormPage onClose={() => closeRoute(key)} title={name}>
      {valueNotes.length > 0 && (
        <>
          <Heading style={styles.section}>{t('requests.calculate_values')}</Heading>
          <NumberedList texts={valueNotes} />
        </>
      )}
      <Heading style={styles.section}>{t('requests.payment_status')}</Heading>
      <Text style={greyText}>{t('requests.referPayments')}</Text>
      <NumberedList texts={getPaymentNotes()} />
    </FormPage>
  );
};

const styles = StyleSheet.create({
  section: { color: colors.blue_web, fontFamily: fonts.bold, fontSize: fonts.h3_5Size },
});
