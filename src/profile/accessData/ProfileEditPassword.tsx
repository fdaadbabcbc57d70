import { useState } from 'react';
import { changePasswordLoadingAction } from '@/access/actions/profile';
import { changedPasswordCriteria } from '@/access/registration/credentials/criteria';
import { PasswordCriteria } from '@/access/registration/credentials/PasswordCriteria';
import { useAppDispatch } from '@/core/state';
import { useLocalization } from '@/core/texts/useLocalization';
import { CustomButton } from '@/ui/buttons/CustomButton';
import { CustomInput, InputType } from '@/ui/inputs/CustomInput';
import { FormPage } from '@/ui/layout/FormPage';

export const ProfileEditPassword = () => {
  const { t } = useLocalization();
  const dispatch = useAppDispatch();
  const [OldPwd, setOldPassword] = useState('');
  const [NewPwd, setNewPassword] = useState('');

  const save = () => dispatch(changePasswordLoadingAction({ OldPwd, NewPwd }));

  return (
    <FormPage
      footer={
        <CustomButton
          accessibilityHint={
            t('profile.accessData.this_button_allows_you') + t('profile.accessData.save_new_password')
          }
          disabled={!changedPasswordCriteria.every(({ isMet }) => isMet(NewPwd))}
          onPress={save}
          title={t('profile.shared.save')}
        />
      }
      title={t('profile.accessData.edit_password')}
    >
      <CustomInput
        autoComplete="current-password"
        nativeOnChangeText={setOldPassword}
        placeholder={t('profile.accessData.input_actual_password')}
        secure
        title={t('profile.accessData.actual_password')}
        type={InputType.PASSWORD}
        value={OldPwd}
      />
      <CustomInput
        autoComplete="new-password"
        nativeOnChangeText={setNewPassword}
        placeholder={t('profile.accessData.input_new_password')}
        secure
        title={t('profile.accessData.new_password')}
        type={InputType.PASSWORD}
        value={NewPwd}
      />
      <PasswordCriteria criteria={changedPasswordCriteria} password={NewPwd} />
    </FormPage>
  );
};
