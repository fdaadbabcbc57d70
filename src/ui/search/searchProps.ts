import type { ImageSourcePropType, KeyboardTypeOptions, StyleProp, TextStyle, ViewStyle } from 'react-native';

/** Passed to the callbacks, for callers with several search fields. */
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

/** Letters needed before suggestions are shown. */
export const MIN_SEARCH_LENGTH = 3;

export interface SearchItem {
  label: string;
  value: string;
  /** Marked with a star. */
  isFavorite?: boolean;
}

export interface SearchBarProps {
  /** Controlled by the caller. */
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

/** Search field whose caller gets every keystroke and provides the suggestions. */
export interface SearchProps extends SearchBarProps {
  data?: readonly SearchItem[];
  /** Highlights the typed text in the suggestions. */
  itemsAttributedStrings?: boolean;
  itemSelection?: (item: SearchItem, type: SearchBarType) => void;
}

export interface SearchFieldProps extends SearchProps {
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  disabled?: boolean;
}

export interface SearchParams {
  /** Key of the field in `searchFieldRegistry`. */
  field: string;
  title?: string;
  onClose?: () => void;
}
