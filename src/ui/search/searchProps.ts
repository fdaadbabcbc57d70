import type { ImageSourcePropType, KeyboardTypeOptions, StyleProp, TextStyle, ViewStyle } from 'react-native';

/** Tells a caller with several fields which of its searches is meant; readable both ways. */
export enum SearchBarType {
  generic,
  location,
  agent,
  agency,
  doctorName,
  doctorSurname,
  specialization,
  nation,
}

/** So many letters are worth a suggestion. */
export const MIN_SEARCH_LENGTH = 3;

export interface SearchItem {
  label: string;
  value: string;
  /** Marked with a star. */
  isFavorite?: boolean;
}

export interface SearchBarProps {
  /** The caller keeps the text. */
  value?: string;
  placeholder?: string;
  type?: SearchBarType;
  onChangeCallback?: (text: string, type: SearchBarType) => void;
  onFocusCallback?: (type: SearchBarType) => void;
  onCancelIconPressedCallback?: (type: SearchBarType) => void;
  withIcon?: boolean;
  customIcon?: ImageSourcePropType;
  autoFocus?: boolean;
  keyboardType?: KeyboardTypeOptions;
  autoCorrect?: boolean;
}

/** A search that its caller owns: it hears every keystroke and supplies the suggestions. */
export interface SearchProps extends SearchBarProps {
  data?: readonly SearchItem[];
  /** Marks the typed text in the suggestions. */
  itemsAttributedStrings?: boolean;
  itemSelection?: (item: SearchItem, type: SearchBarType) => void;
}

export interface SearchFieldProps extends SearchProps {
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  disabled?: boolean;
}

export interface SearchParams {
  /** The field whose search this is. */
  field: string;
  title?: string;
  onClose?: () => void;
}
