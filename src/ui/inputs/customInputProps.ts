import type { StyleProp, TextInputProps, TextStyle, ViewStyle } from 'react-native';
import type { InputType } from './inputTypes';

export interface CustomInputProps<Id extends string> {
  /** Passed to `onChangeText` and `onErrorText`. */
  id?: Id;
  type?: InputType;
  /** Controlled value; without it the field keeps its own text. */
  value?: string;
  title?: string;
  titleStyle?: StyleProp<TextStyle>;
  optional?: boolean;
  placeholder?: string;
  multiline?: boolean;
  numberOfLines?: number;
  height?: number;
  /** 0 means no limit. */
  maxLength?: number;
  showCounter?: boolean;
  /** Hides the copy menu and doesn't select the text on focus. */
  secure?: boolean;
  /** "words" for names and places, "characters" for codes: the keyboard doesn't correct these. */
  autoCapitalize?: TextInputProps['autoCapitalize'];
  /** For password managers: without it, iPhones guess the content of the field. */
  autoComplete?: 'username' | 'current-password' | 'new-password';
  /** Unit after the value. */
  appendString?: string;
  /** Shown after the text failed the validation. */
  errorMessage?: string;
  disabled?: boolean;
  trimDisabled?: boolean;
  textStyle?: StyleProp<TextStyle>;
  style?: StyleProp<ViewStyle>;
  onChangeText?: (id: Id, value: string) => void;
  nativeOnChangeText?: (value: string) => void;
  /** Called by Enter or "done" on the keyboard. */
  onSubmit?: () => void;
  /** Called on blur with the result of the validation. */
  onErrorText?: (id: Id, isValid: boolean) => void;
}
