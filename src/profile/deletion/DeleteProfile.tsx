import { StyleSheet } from 'react-native';
import { getUserInformation } from '@/access/selectors';
import { companyData } from '@/core/configuration/companyData';
import { REQUEST_CODE } from '@/core/kinds/requestCode';
import { openUrl } from '@/core/links/openUrl';
import { navigateTo } from '@/core/navigation/navigator';
import { Screens } from '@/core/navigation/screens';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { useLocalization } from '@/core/texts/useLocalization';
import { postDeleteAccountLoadingAction } from '@/requests/actions';
import { getLocalRequestsStatusModel } from '@/requests/selectors';
import { joinHint } from '@/ui/accessibility/joinHint';
import { CustomButton } from '@/ui/buttons/CustomButton';
import { FormPage } from '@/ui/layout/FormPage';
import { Text } from '@/ui/text/Text';
import { colors, fonts, linkText } from '@/ui/theme';

const openPrivacyPolicy = () => openUrl(companyData.corvena.privacyPolicy);

/** Requests the deletion of the account. It is processed by hand, so there is no further request to send. */
export const DeleteProfile = () => {
  const { t } = useLocalization();
  const dispatch = useAppDispatch();
  const user = useAppSelector(getUserInformation);
  const isPending = useAppSelector(getLocalRequestsStatusModel).some(
    ({ code, clientCode }) => code === REQUEST_CODE.deleteAccount && clientCode === user?.clientCode,
  );

  const confirm = () => {
    if (user) dispatch(postDeleteAccountLoadingAction(user));
    else navigateTo(Screens.error, { title: t('loyalties.genericError') });
  };

  return (
    <FormPage
      footer={
        <CustomButton
          accessibilityHint={joinHint(t('accessibility.request_delete_profile'))}
          disabled={isPending}
          onPress={confirm}
          title={t('common.buttons.confirm')}
        />
      }
      title={t(isPending ? 'profile.delete_account_being_processed' : 'profile.delete_account')}
    >
      <Text style={styles.text}>
        {t(isPending ? 'profile.delete_account_desc_being_processed' : 'profile.delete_account_desc')}
        <Text onPress={openPrivacyPolicy} style={linkText}>
          {t('profile.delete_account_privacy_policy_link')}
        </Text>
      </Text>
    </FormPage>
  );
};

const styles = StyleSheet.create({
  text: { color: colors.bk6, fontFamily: fonts.regular, fontSize: fonts.h5Size },
});
