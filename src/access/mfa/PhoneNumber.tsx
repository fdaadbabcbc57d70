import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { useLocalization } from '@/core/texts/useLocalization';
import { CustomButton } from '@/ui/buttons/CustomButton';
import { SecondaryButton } from '@/ui/buttons/SecondaryButton';
import { useDisableHardwareBack } from '@/ui/header/headerBack';
import { FormPage } from '@/ui/layout/FormPage';
import { maxTitleFontScale } from '@/ui/text/maxFontScale';
import { Text } from '@/ui/text/Text';
import { colors, fonts } from '@/ui/theme';
import { getSmsEnrollmentLoadingAction } from '../actions/secondFactor';
import { PageSpinner } from '../page/PageSpinner';
import { ErrorText } from '../page/PageText';
import { getChallengeSmsInitState, getMfaBaseUrl, getMfaPhoneNumberState } from '../selectors';
import { PhoneFields } from './PhoneFields';
import { usePhoneForm } from './usePhoneForm';

/** Asks for the phone number that receives the SMS codes. The customer confirms it before it is sent. */
export const PhoneNumber = () => {
  const { t } = useLocalization();
  const dispatch = useAppDispatch();
  const [isConfirming, setIsConfirming] = useState(false);
  const baseUrl = useAppSelector(getMfaBaseUrl);
  const enrollment = useAppSelector(getMfaPhoneNumberState);
  const isSmsRefused = useAppSelector(getChallengeSmsInitState)?.error;
  const { fullNumber, isComplete, isWrong } = usePhoneForm();
  useDisableHardwareBack(enrollment.loading);

  const send = () => {
    setIsConfirming(false);
    dispatch(getSmsEnrollmentLoadingAction({ baseUrl, phoneNumber: fullNumber }));
  };

  if (enrollment.loading) {
    return (
      <FormPage>
        <PageSpinner />
      </FormPage>
    );
  }

  if (isConfirming) {
    return (
      <FormPage description={t('auth.mfa.check_number_label').trim()} title={t('insurances.caution')}>
        <Text maxFontSizeMultiplier={maxTitleFontScale} style={styles.number}>
          {fullNumber}
        </Text>
        <CustomButton disabled={!isComplete} onPress={send} title={t('common.buttons.btn_send')} />
        <SecondaryButton onPress={() => setIsConfirming(false)} title={t('common.buttons.back')} />
      </FormPage>
    );
  }

  return (
    <FormPage description={t('auth.mfa.associate_number_label')} title={t('auth.mfa.secure_app')}>
      <PhoneFields />
      {isWrong && <ErrorText>{t('auth.mfa.insert_valid_number')}</ErrorText>}
      {isSmsRefused && <ErrorText>{t('auth.mfa.contact_number_error')}</ErrorText>}
      {!isSmsRefused && enrollment.error && <ErrorText>{t('auth.mfa.register_number_error')}</ErrorText>}
      <CustomButton
        disabled={!isComplete}
        onPress={() => setIsConfirming(true)}
        title={t('common.buttons.keep_going')}
      />
    </FormPage>
  );
};

const styles = StyleSheet.create({
  number: {
    marginVertical: 16,
    color: colors.ultraDarkGray,
    fontFamily: fonts.bold,
    fontSize: fonts.h2Size,
    textAlign: 'center',
  },
});
