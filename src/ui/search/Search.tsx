import { useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { createKeyExtractor } from '@/core/createKeyExtractor';
import { findRoute } from '@/core/navigation/navigator';
import type { RouteProps } from '@/core/navigation/routeParams';
import { useOnScreenRemoved } from '@/core/navigation/useOnScreenRemoved';
import { getMemoizedComponentStyles } from '@/core/styles/memoizedStyles';
import { AboveKeyboard } from '@/platform/input/aboveKeyboard';
import { HeaderTitle } from '@/ui/header/HeaderTitle';
import { Images } from '@/ui/images';
import { useFluidLayout } from '@/ui/layout/FluidLayout';
import { useCloseOnce } from '@/ui/modals/useCloseOnce';
import { colors, getView } from '@/ui/theme';
import { useSearchBarProps } from './searchFieldRegistry';
import { SearchBar } from './SearchBar';
import { SearchBarType, type SearchItem } from './searchProps';
import { SearchSuggestion } from './SearchSuggestion';

/** Full-screen search. Typed text is reported to the caller, which provides the suggestions. */
export const Search = ({ route }: RouteProps<'Search'>) => {
  const { field = '', title, onClose } = route.params ?? {};
  const search = useSearchBarProps(field);
  const { type = SearchBarType.generic, value, data, itemsAttributedStrings, itemSelection, ...bar } = search;
  const [text, setText] = useState(value ?? '');
  const closeOnce = useCloseOnce(route.key);
  const { isTabletView } = useFluidLayout();
  const styles = getStyles(isTabletView);

  useOnScreenRemoved(() => onClose?.());

  const pick = (item: SearchItem) => closeOnce(() => itemSelection?.(item, type));

  return (
    <View style={styles.page}>
      <HeaderTitle
        edit
        iconButton={Images.ic_close}
        style={styles.header}
        text={title || 'Cerca'}
        textStyle={styles.title}
        onEditPress={() => closeOnce()}
      />
      <SearchBar
        autoFocus
        {...bar}
        type={type}
        value={text}
        onChangeCallback={(typed) => {
          // An iPhone may change the text as its keyboard closes, for example at the end of a dictation.
          if (!findRoute(route.key)) return;
          setText(typed);
          bar.onChangeCallback?.(typed, type);
        }}
        onCancelIconPressedCallback={() => {
          setText('');
          bar.onCancelIconPressedCallback?.(type);
        }}
      />
      <AboveKeyboard>
        <FlatList
          automaticallyAdjustKeyboardInsets
          contentContainerStyle={styles.suggestions}
          data={data}
          ItemSeparatorComponent={Separator}
          keyboardShouldPersistTaps="handled"
          keyExtractor={createKeyExtractor(data ?? [], ({ label, value: id }) => `${label}${id}`)}
          renderItem={({ item }) => (
            <SearchSuggestion
              item={item}
              searched={itemsAttributedStrings ? value : undefined}
              onPress={() => pick(item)}
            />
          )}
        />
      </AboveKeyboard>
    </View>
  );
};

const Separator = () => <View style={separator} />;

const separator = { backgroundColor: colors.bk2, height: 1 };

const getStyles = getMemoizedComponentStyles((isTablet: boolean) => {
  const { paddingCorner, paddingTop, paddingBottom, spacingNormal } = getView(isTablet);
  return StyleSheet.create({
    page: {
      backgroundColor: colors.bk3,
      flex: 1,
      gap: spacingNormal,
      paddingHorizontal: paddingCorner,
      paddingTop,
    },
    header: { paddingHorizontal: 0 },
    title: { color: colors.blue_corvena },
    suggestions: { paddingBottom },
  });
});
