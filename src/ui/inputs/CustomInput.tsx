import { useRef, useState } from 'react';
import {
  type StyleProp,
  type TextInput as ToolkitTextInput,
  type TextInputProps,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { useLocalization } from '@/core/texts/useLocalization';
import { Touchable } from '@/ui/press/Touchable';
import { Text } from '@/ui/text/Text';
import { TextInput } from '@/ui/text/TextInput';
import { colors } from '@/ui/theme';
import { Counter } from './Counter';
import { styles } from './CustomInput.styles';
import { field } from './field.styles';
import { checks, formatPrice, getKeyboard, InputType, isEmailType } from './inputTypes';
import { PasswordEye } from './PasswordEye';
import { useOwnText } from './useOwnText';

export { InputType };

interface Props<Id extends string> {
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
  /** Tells, when the field is left, whether its text is valid. */
  onErrorText?: (id: Id, isValid: boolean) => void;
}

export const CustomInput = <Id extends string>({
  id,
  type = InputType.TEXT,
  value,
  title,
  titleStyle,
  optional = false,
  placeholder,
  multiline = false,
  numberOfLines = 1,
  height,
  maxLength = 0,
  showCounter = false,
  secure = false,
  autoCapitalize = 'none',
  appendString,
  errorMessage,
  disabled = false,
  trimDisabled = false,
  textStyle,
  style,
  onChangeText,
  nativeOnChangeText,
  onErrorText,
}: Props<Id>) => {
  const { t } = useLocalization();
  const input = useRef<ToolkitTextInput>(null);
  const report = (typed: string) => (trimDisabled ? typed : typed.trim());
  const [text, setText] = useOwnText(value, report);
  const [isFocused, setIsFocused] = useState(false);
  const [isWrong, setIsWrong] = useState(false);
  const [isHidden, setIsHidden] = useState(true);
  const isPassword = type === InputType.PASSWORD;

  const change = (typed: string) => {
    setText(typed);
    onChangeText?.(id as Id, report(typed));
    nativeOnChangeText?.(report(typed));
  };

  const enter = () => {
    setIsFocused(true);
    setIsWrong(false);
  };

  const leave = () => {
    setIsFocused(false);
    if (text === '' && type !== InputType.TEXT_NOT_EMPTY) return;
    const isValid = checks[type](text);
    setIsWrong(!isValid);
    onErrorText?.(id as Id, isValid);
  };

  return (
    <View>
      <Touchable
        accessible={false}
        activeOpacity={1}
        disabled={disabled}
        onPress={() => input.current?.focus()}
        style={[
          field.box,
          isFocused && field.focused,
          isWrong && field.wrong,
          disabled && field.disabled,
          style,
        ]}
      >
        {(title !== undefined || optional) && (
          <Text style={[field.title, titleStyle]}>
            {title}
            {optional && <Text style={styles.optional}>{` (${t('insurances.optional')})`}</Text>}
          </Text>
        )}
        <View style={styles.line}>
          <TextInput
            accessibilityLabel={title ?? placeholder}
            aria-invalid={isWrong}
            autoCapitalize={autoCapitalize}
            autoCorrect={!isPassword && !isEmailType(type)}
            contextMenuHidden={secure}
            editable={!disabled}
            keyboardType={getKeyboard(type)}
            maxLength={maxLength || undefined}
            multiline={multiline}
            numberOfLines={numberOfLines}
            onBlur={leave}
            onChangeText={change}
            onFocus={enter}
            placeholder={placeholder}
            placeholderTextColor={colors.bk4}
            ref={input}
            returnKeyType="done"
            secureTextEntry={isPassword && isHidden}
            selectTextOnFocus={!secure}
            style={[
              field.value,
              styles.text,
              text === '' && styles.empty,
              appendString === undefined ? styles.filling : styles.hugging,
              multiline && styles.area,
              disabled && field.disabledValue,
              { height },
              textStyle,
            ]}
            value={isFocused ? text : formatPrice(type, text)}
          />
          {appendString !== undefined && <Text style={[field.value, styles.appended]}>{appendString}</Text>}
          {showCounter && <Counter length={report(text).length} maxLength={maxLength} />}
          {isPassword && text !== '' && (
            <PasswordEye isHidden={isHidden} onPress={() => setIsHidden(!isHidden)} />
          )}
        </View>
      </Touchable>
      {isWrong && errorMessage !== undefined && (
        <Text accessibilityLiveRegion="polite" style={styles.error}>
          {errorMessage}
        </Text>
      )}
    </View>
  );
};
