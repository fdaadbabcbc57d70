/*
 * Shows the customer's answer about electronic documents and lets them change it. The stored
 * answer comes from the current customer, and a local choice lies over it until the save button
 * dispatches the new value. Switching between the answers dispatches nothing. Without a customer,
 * a fallback takes the place of the checkboxes and the button stays disabled.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { postUpdateCCEPreferenceLoadingAction } from '@/access/actions/profile';
import { CustomerFallback } from '@/access/customer/CustomerFallback';
import { useCurrentCustomer } from '@/access/customer/useCurrentCustomer';
import { companyData } from '@/core/configuration/companyData';
import { getCompanyData } from '@/core/configuration/getCompanyData';
import { mailTo } from '@/core/links/contacts';
import { openUrl } from '@/core/links/openUrl';
import { useAppDispatch } from '@/core/state';
import { useLocalization } from '@/core/texts/useLocalization';
import { Card } from '@/ui/blocks/Card';
import { CustomButton } from '@/ui/buttons/CustomButton';
import { FormPage } from '@/ui/layout/FormPage';
import { Heading } from '@/ui/text/Heading';
import { Text } from '@/ui/text/Text';
import { colors, fonts, linkText } from '@/ui/theme';
import { ConsentChoice } from '../privacy/ConsentChoice';
import { BulletList } from './BulletList';

/**
 * The notice comes from one fixed entry of companyData, while the support address below is
 * whatever getCompanyData returns.
 */
const openNotice = () => openUrl(companyData.corvena.electronicDocumentsNotice);

/** Consent to contract documents in electronic form. */
export const ProfileEditCCE = () => {
  const { t } = useLocalization();
  const dispatch = useAppDispatch();
  const user = useCurrentCustomer();
  // Undefined means that no checkbox was pressed yet, which must stay distinct from false, a real
  // answer.
  const [chosen, setChosen] = useState<boolean>();
  // A chosen false has to win over a stored true, which || would not allow. With true stored,
  // choosing false enables the button, and choosing true again disables it because both values
  // match.
  const choice = chosen ?? user?.cce;
  const { supportEmail } = getCompanyData();

  // Sends only a choice made on this screen, never the stored answer.
  const save = () => {
    if (chosen !== undefined) dispatch(postUpdateCCEPreferenceLoadingAction(chosen));
  };

  return (
    <FormPage
      footer={
        <CustomButton
          disabled={!user || choice === user.cce}
          onPress={save}
          title={t('profile.editCCE.edit_cce_save_outcome')}
        />
      }
      title={t('profile.editCCE.edit_cce_title')}
    >
      <Heading style={styles.subtitle}>{t('profile.editCCE.edit_cce_subtitle')}</Heading>
      <Text style={styles.text}>{t('profile.editCCE.edit_cce_yes_outcome')}</Text>
      <BulletList
        style={styles.text}
        texts={[
          t('profile.editCCE.edit_cce_yes_first_outcome'),
          t('profile.editCCE.edit_cce_yes_second_outcome'),
          t('profile.editCCE.edit_cce_yes_third_outcome'),
        ]}
      />
      <Text style={styles.text}>{t('profile.editCCE.edit_cce_no_outcome')}</Text>
      {user ? (
        <Card>
          <ConsentChoice answers="documents" isGiven={choice} onChange={setChosen} />
        </Card>
      ) : (
        <CustomerFallback />
      )}
      <Text style={styles.text}>
        {t('profile.editCCE.edit_cce_before_proceeding')}
        <Text onPress={openNotice} style={linkText}>
          {t('profile.editCCE.privacy_info')}
        </Text>
      </Text>
      <Text style={styles.text}>
        {t('profile.editCCE.edit_cce_outcome_remember')}
        <Text onPress={() => mailTo(supportEmail)} style={linkText}>
          {supportEmail}
        </Text>
        {t('profile.editCCE.edit_cce_just_to_revoke')}
      </Text>
    </FormPage>
  );
};

const styles = StyleSheet.create({
  subtitle: { color: colors.blue_corvena, fontFamily: fonts.bold, fontSize: fonts.h4Size },
  text: { color: colors.bk6, fontFamily: fonts.regular, fontSize: fonts.h4Size },
});
