import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ClientType } from '@/access/models/clientType';
import { getUserInformation } from '@/access/selectors';
import { Analytics } from '@/core/analytics/analytics';
import { REQUEST_CODE } from '@/core/kinds/requestCode';
import { navigateTo } from '@/core/navigation/navigator';
import { Screens } from '@/core/navigation/screens';
import { useAppSelector } from '@/core/state';
import { useLocalization } from '@/core/texts/useLocalization';
import { getGenericRequestsStatus } from '@/requests/statuses/selectors';
import { CustomButton } from '@/ui/buttons/CustomButton';
import { Images } from '@/ui/images';
import { useFluidLayout } from '@/ui/layout/FluidLayout';
import { TabPage } from '@/ui/layout/TabPage';
import { getView } from '@/ui/theme';
import { FormType } from '../formType';
import { LogoutSheet } from './LogoutSheet';
import { ProfileCard } from './ProfileCard';
import { useAccessibilityProfile } from './useAccessibilityProfile';

/** The customer's data, with links to edit it. */
export const Profile = () => {
  const { t } = useLocalization();
  const { isTabletView } = useFluidLayout();
  const column = [styles.column, isTabletView && styles.half];
  const hints = useAccessibilityProfile();
  const user = useAppSelector(getUserInformation);
  const isLoading = useAppSelector(({ auth }) => auth.load);
  const isChangePending = useAppSelector(getGenericRequestsStatus)[REQUEST_CODE.editPersonalData];
  const [isLeaving, setIsLeaving] = useState(false);

  const isCompany = user?.clientType === ClientType.giuridicPerson;
  const contacts = t('profile.profile.your_contacts');
  const job = t(isCompany ? 'profile.profile.activity' : 'profile.profile.profession');

  const forms: Record<FormType, () => void> = {
    PERSONAL: () => {
      Analytics.profile.onContactAgent();
      navigateTo(Screens.requests, {
        title: t('profile.profile.edit_personal_data'),
        description: t('profile.profile.edit_personal_data_desc'),
        type: 'edit_personal_data',
      });
    },
    CONTACT: () => navigateTo(Screens.profileEdit, { title: contacts, formType: FormType.CONTACT }),
    JOB: () =>
      navigateTo(isCompany ? Screens.profileEditGiuridicPerson : Screens.profileEdit, {
        title: job,
        formType: FormType.JOB,
      }),
  };
  const edit = (formType: FormType) => {
    Analytics.profile.onEditProfile();
    forms[formType]();
  };

  return (
    <TabPage title={t('profile.profile.title')}>
      <View style={[styles.columns, isTabletView && styles.abreast]}>
        <View style={column}>
          <ProfileCard
            accessibilityHint={hints.accessDataButtonAccessibilityHint}
            disabled={!user}
            image={Images.ic_access_data}
            onPress={() => navigateTo(Screens.profileAccessData)}
            title={t('profile.shared.access_data')}
          />
          <ProfileCard
            image={Images.ic_user_profile}
            isLoading={isLoading}
            rows={user?.generalInformation}
            title={t('profile.profile.personal_data')}
          >
            <CustomButton
              accessibilityHint={hints.personalDataChangeAccessibilityHint}
              disabled={isLoading || isChangePending}
              onPress={() => edit(FormType.PERSONAL)}
              title={t('profile.profile.personal_data_change_request')}
            />
          </ProfileCard>
        </View>
        <View style={column}>
          <ProfileCard
            accessibilityHint={hints.cceButtonAccessibilityHint}
            disabled={!user}
            image={Images.ic_user_document}
            onPress={() => navigateTo(Screens.profileEditCCE)}
            title={t('profile.profile.accord_cce')}
          />
          <ProfileCard
            image={Images.ic_user_contacts}
            isLoading={isLoading}
            onEditPress={() => edit(FormType.CONTACT)}
            rows={user?.contactsInformation}
            title={contacts}
          />
          <ProfileCard
            image={Images.ic_user_work}
            isLoading={isLoading}
            onEditPress={() => edit(FormType.JOB)}
            rows={user?.professionInformation}
            title={isLoading ? undefined : job}
          />
          <ProfileCard
            accessibilityHint={hints.exitButtonAccessibilityHint}
            image={Images.ic_exit}
            onPress={() => setIsLeaving(true)}
            title={t('common.buttons.exit')}
          />
        </View>
      </View>
      <LogoutSheet isVisible={isLeaving} onClose={() => setIsLeaving(false)} />
    </TabPage>
  );
};

const { spacingNormal } = getView();

const styles = StyleSheet.create({
  columns: { gap: spacingNormal },
  abreast: { flexDirection: 'row' },
  column: { rowGap: spacingNormal },
  half: { flex: 1 },
});
