import type { StyleProp, TextInputProps, TextStyle, ViewStyle } from 'react-native';
import type { InputType } from './inputTypes';

export interface CustomInputProps<Id extends string> {
  /** Handed back as the first argument of `onChangeText` and `onErrorText`. */
  id?: Id;
  type?: InputType;
  /** The caller's value; a field without one keeps its own text. */
  value?: string;
  title?: string;
  titleStyle?: StyleProp<TextStyle>;
  optional?: boolean;
  placeholder?: string;
  multiline?: boolean;
  numberOfLines?: number;
  height?: number;
  /** 0 for no limit. */
  maxLength?: number;
  showCounter?: boolean;
  /** Neither copied from nor selected as a whole. */
  secure?: boolean;
  autoCapitalize?: TextInputProps['autoCapitalize'];
  /** A unit after the value. */
  appendString?: string;
  /** Shown while the text has failed its check. */
  errorMessage?: string;
  disabled?: boolean;
  trimDisabled?: boolean;
  textStyle?: StyleProp<TextStyle>;
  style?: StyleProp<ViewStyle>;
  onChangeText?: (id: Id, value: string) => void;
  nativeOnChangeText?: (value: string) => void;
  /** The keyboard's Enter, or "done". */
  onSubmit?: () => void;
  /** Tells, when the field is left, whether its text is valid. */
  onErrorText?: (id: Id, isValid: boolean) => void;
}
