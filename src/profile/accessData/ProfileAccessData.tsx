import { navigateTo } from '@/core/navigation/navigator';
import { useLocalization } from '@/core/texts/useLocalization';
import { Images } from '@/ui/images';
import { FormPage } from '@/ui/layout/FormPage';
import { SettingList } from '../settings/SettingList';
import { SettingRow } from '../settings/SettingRow';
import { accessDataProfile } from './accessDataProfile';
import { useBiometricSwitch } from './useBiometricSwitch';

export const ProfileAccessData = () => {
  const { t } = useLocalization();
  const { biometry, isActive, onSwitchPressed } = useBiometricSwitch();

  return (
    <FormPage title={t('profile.shared.access_data')}>
      <SettingList>
        {biometry !== undefined && (
          <SettingRow
            description={t('profile.access_touch_id')}
            hasSwitch
            icon={Images.ic_touch_id}
            isSwitchActive={isActive}
            onSwitchPressed={onSwitchPressed}
            title={biometry}
          />
        )}
        {accessDataProfile().map(({ title, desc, image, screenName }) => (
          <SettingRow
            description={desc}
            icon={image}
            key={screenName}
            onArrowPressed={() => navigateTo(screenName)}
            title={title}
          />
        ))}
      </SettingList>
    </FormPage>
  );
};
