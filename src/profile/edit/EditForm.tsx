import { type PropsWithChildren, useState } from 'react';
import { Keyboard } from 'react-native';
import { closeRoute } from '@/core/navigation/navigator';
import type { RouteProps } from '@/core/navigation/routeParams';
import { useBackHandler } from '@/core/navigation/useBackHandler';
import { useLocalization } from '@/core/texts/useLocalization';
import { CustomButton } from '@/ui/buttons/CustomButton';
import { FormPage } from '@/ui/layout/FormPage';
import { DiscardChangesModal } from '@/ui/modals/DiscardChangesModal';
import { colors } from '@/ui/theme';

export type EditRoute = RouteProps<'ProfileEdit' | 'ProfileEditGiuridicPerson'>['route'];

interface Props {
  route: EditRoute;
  isChanged: boolean;
  canSave: boolean;
  onSave: () => void;
}

/** Adds the "Salva" button, and asks before unsaved changes are discarded. */
export const EditForm = ({
  route: { key, params },
  isChanged,
  canSave,
  onSave,
  children,
}: PropsWithChildren<Props>) => {
  const { t } = useLocalization();
  const [isAsking, setIsAsking] = useState(false);
  const [isDiscarded, setIsDiscarded] = useState(false);
  const confirmLeaving = () => setIsAsking(true);
  useBackHandler(isChanged ? confirmLeaving : undefined);

  const save = () => {
    Keyboard.dismiss();
    onSave();
  };

  return (
    <FormPage
      footer={
        <CustomButton
          buttonStyle={{ backgroundColor: colors.blue_web }}
          disabled={!canSave || isDiscarded}
          onPress={save}
          title={t('profile.shared.save')}
        />
      }
      onClose={confirmLeaving}
      title={params.title}
    >
      {children}
      <DiscardChangesModal
        isVisible={isAsking}
        onDiscard={() => {
          setIsAsking(false);
          setIsDiscarded(true);
        }}
        onKeep={() => setIsAsking(false)}
        onModalHide={() => isDiscarded && closeRoute(key)}
      />
    </FormPage>
  );
};
