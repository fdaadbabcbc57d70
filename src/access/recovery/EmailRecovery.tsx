import { type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { getSupportPhoneNumber, mailTo, openPhone } from '@/core/links/contacts';
import { useLocalization } from '@/core/texts/useLocalization';
import { CustomButton } from '@/ui/buttons/CustomButton';
import { Images } from '@/ui/images';
import { FormPage } from '@/ui/layout/FormPage';
import { HighlightedText } from '@/ui/text/HighlightedText';
import { Text } from '@/ui/text/Text';
import { colors, fonts } from '@/ui/theme';

/** Contacts for help with the login e-mail. */
export const EmailRecovery = () => {
  const { t } = useLocalization();
  const address = t('auth.recover_email_address');

  const contact = (label: string, title: string, icon: ImageSourcePropType, onPress: () => void) => (
    <View style={styles.contact}>
      <Text style={styles.label}>{label}</Text>
      <CustomButton
        buttonStyle={styles.button}
        onPress={onPress}
        rightIcon={icon}
        textStyle={styles.title}
        title={title}
      />
    </View>
  );

  return (
    <FormPage title={t('auth.recover_email_title')}>
      {contact(
        t('auth.recover_email_customer_service'),
        getSupportPhoneNumber().trim(),
        Images.ic_user_contacts,
        () => openPhone(getSupportPhoneNumber({ isLink: true })),
      )}
      {contact(t('auth.recover_email_write'), address, Images.ic_email, () => mailTo(address))}
      <HighlightedText style={styles.note} text={t('auth.recover_email_info')} />
    </FormPage>
  );
};

const styles = StyleSheet.create({
  contact: { rowGap: 8 },
  label: { color: colors.ultraDarkGray, fontFamily: fonts.bold, fontSize: fonts.h5Size },
  button: { backgroundColor: colors.bk2 },
  title: { color: colors.blue_web },
  note: { color: colors.bk5, fontSize: fonts.h6Size, lineHeight: 22 },
});
