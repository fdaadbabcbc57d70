import { useLocalization } from '@/core/texts/useLocalization';
import { LeaveModal } from './LeaveModal';

interface Props {
  isVisible: boolean;
  onDiscard: () => void;
  onKeep: () => void;
  /** Of a press beside the sheet, where it isn't the same as `onKeep`. */
  onClose?: () => void;
  /** Called when the sheet has gone. */
  onModalHide?: () => void;
}

/** Asks before a form, or its recap, is left. */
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
