import { doLogout } from '@/core/session';
import { useAppDispatch } from '@/core/state';
import { useLocalization } from '@/core/texts/useLocalization';
import { Images } from '@/ui/images';
import { ModalCard } from '@/ui/modals/ModalCard';
import { ModalPicture } from '@/ui/modals/ModalPicture';
import { UnderstoodButton } from '@/ui/modals/UnderstoodButton';
import { usePreventDismiss } from '@/ui/modals/usePreventDismiss';
import { colors } from '@/ui/theme';

/** Opens when an account belongs to no customer: they can only go on to the sign-up. */
export const LogoutModal = () => {
  const { t } = useLocalization();
  const dispatch = useAppDispatch();
  usePreventDismiss();

  return (
    <ModalCard
      buttons={
        <UnderstoodButton onPress={() => dispatch(doLogout(true))} title={t('requests.refund.register')} />
      }
      title={t('common.wellness.have_to_register')}
    >
      <ModalPicture source={Images.ic_danger} tintColor={colors.danger} />
    </ModalCard>
  );
};
