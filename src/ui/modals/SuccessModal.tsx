import { doLogout } from '@/core/session';
import type { RouteProps } from '@/core/navigation/routeParams';
import { useAppDispatch } from '@/core/state';
import { useLocalization } from '@/core/texts/useLocalization';
import { FeedbackButton } from './FeedbackButton';
import { ModalCard } from './ModalCard';
import { SuccessModalTypes } from './params';
import { SuccessBody } from './SuccessBody';
import { UnderstoodButton } from './UnderstoodButton';
import { useCloseOnce } from './useCloseOnce';

const { openAccident, complaintInfo, resetUsername } = SuccessModalTypes;

export const SuccessModal = ({ route }: RouteProps<'Success'>) => {
  const { title, action, modalProps = {}, ...rest } = route.params ?? {};
  const { type, email, feedbackEnabled } = modalProps;
  const { t } = useLocalization();
  const dispatch = useAppDispatch();
  const closeOnce = useCloseOnce(route.key);

  const isClaim = type === openAccident;
  const isPlain = !isClaim && type !== complaintInfo && type !== resetUsername;
  const isNewUsername = type === resetUsername && Boolean(email);

  const close = () =>
    closeOnce({ before: isNewUsername ? () => dispatch(doLogout()) : undefined, after: action });

  return (
    <ModalCard title={(isClaim ? undefined : title) ?? t('common.modals.successfullySentRequest')}>
      <SuccessBody {...rest} modalProps={modalProps} />
      <UnderstoodButton onPress={close} title={isClaim ? t('common.buttons.ok') : undefined} />
      {isPlain && feedbackEnabled && <FeedbackButton beforehand={close} />}
    </ModalCard>
  );
};
