import { navigateBack } from '@/core/navigation/navigator';
import { useLocalization } from '@/core/texts/useLocalization';
import { Placeholder } from '@/ui/blocks/Placeholder';
import { CustomButton } from '@/ui/buttons/CustomButton';

/** A screen that is still to be built: it can only be left. */
export const toCome = (title: string) =>
  function ToCome() {
    const { t } = useLocalization();

    return (
      <Placeholder title={title}>
        <CustomButton title={t('common.buttons.back')} onPress={() => navigateBack()} />
      </Placeholder>
    );
  };
