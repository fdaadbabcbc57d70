import type { PropsWithChildren } from 'react';
import { CustomButton } from '@/ui/buttons/CustomButton';
import type { useFlowExit } from '@/ui/flow/useFlowExit';
import { FormPage } from '@/ui/layout/FormPage';
import { DiscardChangesModal } from '@/ui/modals/DiscardChangesModal';
import { colors } from '@/ui/theme';

interface Props {
  title: string;
  exit: ReturnType<typeof useFlowExit>;
  button: { title: string; disabled?: boolean; onPress: () => void };
  isFooterFixed?: boolean;
}

/** Layout of a form and of its summary: a button, and a modal that asks before closing. */
export const ChangeFrame = ({
  title,
  exit: { askToLeave, exitModal },
  button,
  isFooterFixed,
  children,
}: PropsWithChildren<Props>) => (
  <FormPage
    footer={<CustomButton buttonStyle={{ backgroundColor: colors.blue_web }} {...button} />}
    isFooterFixed={isFooterFixed}
    onClose={askToLeave}
    title={title}
  >
    {children}
    <DiscardChangesModal
      isVisible={exitModal.isVisible}
      // Pressing the backdrop must not answer the question.
      onClose={() => {}}
      onDiscard={exitModal.onConfirmExit}
      onKeep={exitModal.onDiscardExit}
    />
  </FormPage>
);
