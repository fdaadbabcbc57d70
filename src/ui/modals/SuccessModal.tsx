import { doLogout } from '@/core/session';
import type { RouteProps } from '@/core/navigation/routeParams';
import { useAppDispatch } from '@/core/state';
import { useLocalization } from '@/core/texts/useLocalization';
import { FeedbackButton } from './FeedbackButton';
import { ModalCard } from './ModalCard';
import { SuccessModalTypes } from './params';
import { SuccessBody } from './SuccessBody';
import { UnderstoodButton } from './UnderstoodButton';
import { useAcknowledge } from './useAcknowledge';

const { openAccident, complaintInfo, resetUsername } = SuccessModalTypes;

export const SuccessModal = ({ route }: RouteProps<'Success'>) => {
  const { title, action, modalProps = {}, ...rest } = route.params ?? {};
  const { type, email, feedbackEnabled } = modalProps;
  const { t } = useLocalization();
  const dispatch = useAppDispatch();
  const isClaim = type === openAccident;
  const isPlain = !isClaim && type !== complaintInfo && type !== resetUsername;

  const acknowledge = useAcknowledge(route.key, () => {
    if (type === resetUsername && email) dispatch(doLogout());
    action?.();
  });

  return (
    <ModalCard
      buttons={
        <>
          <UnderstoodButton
            onPress={() => acknowledge()}
            title={isClaim ? t('common.buttons.ok') : undefined}
          />
          {isPlain && feedbackEnabled && <FeedbackButton acknowledge={acknowledge} />}
        </>
      }
      title={(isClaim ? undefined : title) ?? t('common.modals.successfullySentRequest')}
    >
      <SuccessBody {...rest} modalProps={modalProps} />
    </ModalCard>
  );
};
