import { useEffect, useId } from 'react';
import { Image } from 'react-native';
import { navigateTo } from '@/core/navigation/navigator';
import { Screens } from '@/core/navigation/screens';
import { useLocalization } from '@/core/texts/useLocalization';
import { joinHint } from '@/ui/accessibility/joinHint';
import { Images } from '@/ui/images';
import { Touchable } from '@/ui/press/Touchable';
import { Text } from '@/ui/text/Text';
import { registerSearchField, unregisterSearchField } from './searchFieldRegistry';
import { styles } from './search.styles';
import type { SearchFieldProps } from './searchProps';

/** Looks like a search field and opens the search screen. */
export const SearchFieldButton = ({ style, textStyle, disabled, ...search }: SearchFieldProps) => {
  const { value, placeholder, withIcon = true, customIcon = Images.ic_search } = search;
  const { t } = useLocalization();
  const field = useId();

  useEffect(() => void registerSearchField(field, search));
  useEffect(() => () => unregisterSearchField(field), [field]);

  return (
    <Touchable
      accessibilityLabel={value || placeholder}
      accessibilityHint={joinHint(t('accessibility.navigate_to'), t('accessibility.find_place_page'))}
      disabled={disabled}
      style={[styles.box, style]}
      onPress={() => navigateTo(Screens.search, { field })}
    >
      {withIcon && <Image source={customIcon} style={styles.icon} />}
      <Text style={[styles.text, !value && styles.placeholder, textStyle]}>{value || placeholder}</Text>
    </Touchable>
  );
};
