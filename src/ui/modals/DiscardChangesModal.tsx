import { useLocalization } from '@/core/texts/useLocalization';
import { LeaveModal } from './LeaveModal';

interface Props {
  isVisible: boolean;
  onDiscard: () => void;
  onKeep: () => void;
  /** Called on a tap outside the sheet; `onKeep` by default. */
  onClose?: () => void;
  /** Called when the sheet is closed. */
  onModalHide?: () => void;
}

/** Asks for confirmation before a form, or its summary, is closed. */
export const DiscardChangesModal = ({ isVisible, onDiscard, onKeep, ...closing }: Props) => {
  const { t } = useLocalization();

  return (
    <LeaveModal
      {...closing}
      isVisible={isVisible}
      leave={t('profile.discard')}
      onLeave={onDiscard}
      onStay={onKeep}
      question={t('profile.discard_change_message')}
      stay={t('profile.keep_on_change')}
      title={t('profile.discard_change')}
    />
  );
};
