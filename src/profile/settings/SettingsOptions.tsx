import { StyleSheet } from 'react-native';
import { getClientCode } from '@/access/selectors';
import { Analytics } from '@/core/analytics/analytics';
import { MenuLabels } from '@/core/analytics/menu';
import { getUseMockData } from '@/core/demo/selectors';
import { isOpen, navigateTo } from '@/core/navigation/navigator';
import { Screens } from '@/core/navigation/screens';
import { useAppSelector } from '@/core/state';
import { useLocalization } from '@/core/texts/useLocalization';
import { HealthFacade, openHealthApp } from '@/health/wellness/healthFacade';
import { hasJoined } from '@/health/wellness/participant';
import { openStoreReview } from '@/platform/thirdParty/storeReview';
import { Images } from '@/ui/images';
import { FormPage } from '@/ui/layout/FormPage';
import { Heading } from '@/ui/text/Heading';
import { colors, fonts } from '@/ui/theme';
import { SettingList } from './SettingList';
import { SettingRow } from './SettingRow';

const manageNotifications = () => {
  Analytics.menu.onSingleSettingPress(MenuLabels.NotificationManagement);
  navigateTo(Screens.notificationManagement);
};

export const SettingsOptions = () => {
  const { t } = useLocalization();
  const isDemo = useAppSelector(getUseMockData);
  const clientCode = useAppSelector(getClientCode);
  const hasWellness = useAppSelector(({ wellness }) => wellness.isAvailable);

  /** Only customers who have joined have permissions to manage. Android may have no health app. */
  const manageWellness = async () => {
    const canManage =
      clientCode && (await hasJoined(clientCode)) && (await HealthFacade.build().isAvailable());
    if (!isOpen(Screens.settingsOptions)) return;
    if (canManage) await openHealthApp();
    else navigateTo(Screens.activateHealth, { fromSettings: true });
  };

  const rate = () => {
    if (isDemo) navigateTo(Screens.webPage, { uri: 'review' });
    else openStoreReview().catch(() => {});
  };

  return (
    <FormPage title={t('settings.settingsOptions.title')}>
      <SettingList>
        <SettingRow
          description={t('settings.settingsOptions.change_preferences')}
          icon={Images.ic_notifications}
          onArrowPressed={manageNotifications}
          title={t('settings.settingsOptions.notification_management')}
        />
        {hasWellness && (
          <SettingRow
            icon={Images.shoe}
            onArrowPressed={() => void manageWellness().catch(() => {})}
            title={t('settings.settingsOptions.wellness_management')}
          />
        )}
      </SettingList>
      <Heading style={styles.heading}>{t('settings.settingsOptions.on_us')}</Heading>
      <SettingList>
        <SettingRow
          description={t('settings.settingsOptions.share_opinion')}
          icon={Images.ic_star}
          onArrowPressed={rate}
          title={t('settings.settingsOptions.rate_app')}
        />
      </SettingList>
    </FormPage>
  );
};

const styles = StyleSheet.create({
  heading: { color: colors.bk6, fontFamily: fonts.regular, fontSize: fonts.h5Size },
});
