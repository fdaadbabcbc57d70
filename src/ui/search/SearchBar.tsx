import { useState } from 'react';
import { Image, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Images } from '@/ui/images';
import { Touchable } from '@/ui/press/Touchable';
import { TextInput } from '@/ui/text/TextInput';
import { colors } from '@/ui/theme';
import { SearchBarType, type SearchBarProps } from './searchProps';
import { styles as look } from './search.styles';

export const SearchBar = ({
  value,
  placeholder,
  type = SearchBarType.generic,
  onChangeCallback,
  onFocusCallback,
  onCancelIconPressedCallback,
  withIcon = true,
  customIcon = Images.ic_search,
  style,
  ...input
}: SearchBarProps & { style?: StyleProp<ViewStyle> }) => {
  const [isFocused, setIsFocused] = useState(false);
  const [isClearable, setIsClearable] = useState(false);

  const start = () => {
    setIsFocused(true);
    setIsClearable(true);
  };

  return (
    <View style={[style, look.box, isFocused && styles.focused]}>
      {withIcon && <Image source={customIcon} style={look.icon} />}
      <TextInput
        // As its keyboard closes, an iPhone would correct the unfinished name of a place or person.
        autoCorrect={false}
        {...input}
        accessibilityLabel={placeholder}
        placeholder={placeholder}
        placeholderTextColor={colors.searchGray}
        returnKeyType="search"
        style={look.text}
        value={value}
        onBlur={() => setIsFocused(false)}
        onChangeText={(text) => {
          start();
          onChangeCallback?.(text, type);
        }}
        onFocus={() => {
          start();
          onFocusCallback?.(type);
        }}
      />
      {isClearable && (
        <Touchable
          accessibilityLabel="Cancella"
          style={styles.clear}
          onPress={() => {
            setIsClearable(false);
            onCancelIconPressedCallback?.(type);
          }}
        >
          <Image source={Images.ic_close} style={styles.cross} />
        </Touchable>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  focused: { borderColor: colors.blue_web },
  clear: { alignItems: 'center', height: 44, justifyContent: 'center', marginRight: -12, width: 44 },
  cross: { height: 16, resizeMode: 'contain', tintColor: colors.bk6, width: 16 },
});
