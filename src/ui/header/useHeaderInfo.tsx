import { useNavigation } from '@react-navigation/native';
import type { StackNavigationOptions } from '@react-navigation/stack';
import { useEffect, useEffectEvent } from 'react';
import type { TextKey } from '@/core/texts/textKey';
import { useLocalization } from '@/core/texts/useLocalization';
import { joinHint } from '@/ui/accessibility/joinHint';
import { HeaderInfoButton } from '@/ui/flow/HeaderInfoButton';

/** Puts a button into the screen's header that opens the explanation of its service. */
export const useHeaderInfo = (subject: TextKey, onPress: () => void) => {
  const { t } = useLocalization();
  const navigation = useNavigation<{ setOptions: (options: StackNavigationOptions) => void }>();
  const press = useEffectEvent(onPress);

  const accessibilityLabel = t('accessibility.helper_button');
  const accessibilityHint = joinHint(t('accessibility.to_discover'), t(subject));
  useEffect(() => {
    const named = { accessibilityLabel, accessibilityHint };
    navigation.setOptions({ headerRight: () => <HeaderInfoButton {...named} onPress={() => press()} /> });
  }, [accessibilityHint, accessibilityLabel, navigation]);
};
