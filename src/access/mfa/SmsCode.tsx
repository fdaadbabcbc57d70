import { StyleSheet, View } from 'react-native';
import { useLocalization } from '@/core/texts/useLocalization';
import { CustomButton } from '@/ui/buttons/CustomButton';
import { useBackHandlerWithHeader } from '@/ui/header/headerBack';
import { FormPage } from '@/ui/layout/FormPage';
import { Text } from '@/ui/text/Text';
import { colors, fonts } from '@/ui/theme';
import { PageSpinner } from '../page/PageSpinner';
import { ErrorText, PageText } from '../page/PageText';
import { TextLink } from '../page/TextLink';
import { OtpInputField } from './OtpInputField';
import { useSmsCodeScreen } from './useSmsCodeScreen';

export const SmsCode = () => {
  const { t } = useLocalization();
  const sms = useSmsCodeScreen();
  useBackHandlerWithHeader(sms.goBack, sms.isVerifying);
  const codeError = sms.isWrong && !sms.isExpired ? t('auth.mfa.code_error') : undefined;

  if (sms.isExhausted) {
    return (
      <FormPage description={t('auth.mfa.attempts_error')} title={t('insurances.caution')}>
        <CustomButton onPress={sms.goBack} title={t('common.buttons.understood')} />
      </FormPage>
    );
  }

  if (sms.isLoading || sms.isVerifying) {
    return (
      <FormPage title={sms.isVerifying ? t('auth.mfa.verify_in_progress') : undefined}>
        <PageSpinner />
      </FormPage>
    );
  }

  return (
    <FormPage
      description={`${t('auth.mfa.has_been_sent_code')} ${sms.maskedNumber}`}
      title={t('auth.mfa.insert_code')}
    >
      <View style={styles.code}>
        <PageText>{t('auth.mfa.passcode_is')}</PageText>
        <Text style={styles.correlation}>{`${sms.correlationNumber} -`}</Text>
      </View>
      <OtpInputField
        accessibilityLabel={t('auth.mfa.insert_code')}
        code={sms.otpCode}
        error={sms.isExpired}
        errorMessage={codeError}
        onChangeCode={sms.setOtpCode}
        prefix={sms.correlationNumber}
      />

      {sms.isExpired && <ErrorText>{t('auth.mfa.countdown_error')}</ErrorText>}
      {!sms.isExpired && (
        <View>
          {sms.retriesLeft !== undefined && (
            <PageText>
              {`${t('auth.mfa.you_still_have_available')} ${sms.retriesLeft} ${t('auth.mfa.attempts')}`}
            </PageText>
          )}
          {codeError && <ErrorText>{codeError}</ErrorText>}
          <PageText>{`${t('auth.mfa.expires_in')} ${sms.countdown} ${t('auth.mfa.minutes')}`}</PageText>
        </View>
      )}

      <CustomButton
        disabled={!sms.isExpired && !sms.canSend}
        onPress={sms.isExpired ? sms.resend : sms.send}
        title={t(sms.isExpired ? 'common.buttons.btn_new_code' : 'common.buttons.btn_send')}
      />
      <View>
        {!sms.isExpired && (
          <View style={styles.question}>
            <PageText>{t('auth.mfa.have_not_received_code')}</PageText>
            <TextLink onPress={sms.resend} title={t('auth.mfa.resend')} />
          </View>
        )}
        {sms.canChangeNumber && (
          <TextLink onPress={sms.changeNumber} title={t('auth.mfa.do_you_want_change_number')} />
        )}
      </View>
    </FormPage>
  );
};

const styles = StyleSheet.create({
  code: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', columnGap: 8 },
  correlation: { color: colors.blue_corvena, fontFamily: fonts.bold, fontSize: fonts.h3Size },
  question: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 8 },
});
