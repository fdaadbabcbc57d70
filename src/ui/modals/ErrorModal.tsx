import { useStore } from 'react-redux';
import { navigateTo } from '@/core/navigation/navigator';
import type { RouteProps } from '@/core/navigation/routeParams';
import { Screens } from '@/core/navigation/screens';
import { useOnScreenRemoved } from '@/core/navigation/useOnScreenRemoved';
import { doLogout, getToken } from '@/core/session';
import type { RootState } from '@/core/state';
import { useLocalization } from '@/core/texts/useLocalization';
import { CustomButton } from '@/ui/buttons/CustomButton';
import { Images } from '@/ui/images';
import { colors } from '@/ui/theme';
import { ModalCard } from './ModalCard';
import { ModalPicture } from './ModalPicture';
import { ModalText } from './ModalText';
import { UnderstoodButton } from './UnderstoodButton';
import { useAcknowledge } from './useAcknowledge';

export const ErrorModal = ({ route }: RouteProps<'Error'>) => {
  const { title, description, onAcknowledgePress, doLogoutOnClick, agencyButton } = route.params ?? {};
  const { t } = useLocalization();
  const store = useStore<RootState>();
  const acknowledge = useAcknowledge(route.key, () => {
    if (!doLogoutOnClick) onAcknowledgePress?.();
  });

  // Not only its button closes this modal: a late response may navigate, or Android may restart the screens.
  useOnScreenRemoved(() => {
    if (doLogoutOnClick && getToken(store.getState())) store.dispatch(doLogout());
  });

  return (
    <ModalCard
      buttons={
        <>
          <UnderstoodButton onPress={() => acknowledge()} />
          {agencyButton && (
            <CustomButton
              onPress={() => navigateTo(Screens.yourAgency)}
              title={t('common.buttons.go_to_the_agency')}
            />
          )}
        </>
      }
      title={title ?? t('common.modals.failedRetry')}
    >
      {description === undefined ? (
        <ModalPicture source={Images.ic_danger} tintColor={colors.danger} />
      ) : (
        <ModalText>{description}</ModalText>
      )}
    </ModalCard>
  );
};
