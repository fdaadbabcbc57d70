import { useEffect, useEffectEvent } from 'react';
import { useScreenOptions } from '@/core/navigation/useScreenOptions';
import type { TextKey } from '@/core/texts/textKey';
import { useLocalization } from '@/core/texts/useLocalization';
import { joinHint } from '@/ui/accessibility/joinHint';
import { HeaderInfoButton } from '@/ui/flow/HeaderInfoButton';

/** Adds a header button that opens the explanation of a service. */
export const useHeaderInfo = (subject: TextKey, onPress: () => void) => {
  const { t } = useLocalization();
  const setOptions = useScreenOptions();
  const press = useEffectEvent(onPress);

  const accessibilityLabel = t('accessibility.helper_button');
  const accessibilityHint = joinHint(t('accessibility.to_discover'), t(subject));
  useEffect(() => {
    const named = { accessibilityLabel, accessibilityHint };
    setOptions({ headerRight: () => <HeaderInfoButton {...named} onPress={() => press()} /> });
  }, [accessibilityHint, accessibilityLabel, setOptions]);
};
