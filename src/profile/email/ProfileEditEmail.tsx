/*
 * Tells the customer whom to contact to have the e-mail address changed; the screen has no input
 * and dispatches nothing. Each box shows a contact and opens it when pressed. The phone number is
 * requested in two forms, one with the prefix for display and one for the link.
 */
import { StyleSheet } from 'react-native';
import { BoxType } from '@/core/kinds/boxType';
import { getSupportPhoneNumber, mailTo, openPhone } from '@/core/links/contacts';
import { useLocalization } from '@/core/texts/useLocalization';
import { joinHint } from '@/ui/accessibility/joinHint';
import { ContactBox } from '@/ui/blocks/ContactBox';
import { FieldGroup } from '@/ui/inputs/FieldGroup';
import { FormPage } from '@/ui/layout/FormPage';
import { HighlightedText } from '@/ui/text/HighlightedText';
import { colors, fonts } from '@/ui/theme';

/** Contacts for changing the e-mail address, with the data that the customer must give them. */
export const ProfileEditEmail = () => {
  const { t } = useLocalization();
  // The address is taken from the translated texts and serves both as the label and as the
  // recipient, so that text must hold the bare address and nothing else.
  const address = t('profile.contact_email');

  return (
    <FormPage title={t('profile.change_edit_email')}>
      <FieldGroup title="profile.call_client_service">
        <ContactBox
          accessibilityHint={joinHint(t('accessibility.call_support_number'))}
          onPress={() => openPhone(getSupportPhoneNumber({ isLink: true }))}
          type={BoxType.PHONE}
          value={getSupportPhoneNumber({ hasPrefix: true })}
        />
      </FieldGroup>
      <FieldGroup title="profile.send_mail_to">
        <ContactBox
          accessibilityHint={joinHint(t('accessibility.mail_support'))}
          onPress={() => mailTo(address)}
          type={BoxType.EMAIL}
          value={address}
        />
      </FieldGroup>
      <HighlightedText
        style={styles.toTell}
        text="Indicando il tuo** Codice Fiscale** o** P.iva** e il** numero della tua polizza**"
      />
    </FormPage>
  );
};

const styles = StyleSheet.create({
  toTell: { color: colors.bk5, fontSize: fonts.h5Size, lineHeight: 22 },
});
