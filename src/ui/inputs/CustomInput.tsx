import { useEffectEvent, useId, useLayoutEffect, useRef, useState } from 'react';
import { Keyboard, type TextInputInstance, View } from 'react-native';
import { useLocalization } from '@/core/texts/useLocalization';
import { fieldLabel } from '@/platform/accessibility/fieldLabel';
import { selectAgain } from '@/platform/input/selectAgain';
import { Touchable } from '@/ui/press/Touchable';
import { maxFontScale, maxTitleFontScale } from '@/ui/text/maxFontScale';
import { Text } from '@/ui/text/Text';
import { TextInput } from '@/ui/text/TextInput';
import { colors } from '@/ui/theme';
import { Counter } from './Counter';
import { styles } from './CustomInput.styles';
import type { CustomInputProps } from './customInputProps';
import { field } from './field.styles';
import { useFieldTextStyles } from './fieldTextStyles';
import { validators, formatPrice, getKeyboard, InputType, isEmailType, cleanTypedText } from './inputTypes';
import { PasswordEye } from './PasswordEye';
import { useLocalText } from './useLocalText';

export { InputType };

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
  autoComplete,
  appendString,
  errorMessage,
  disabled = false,
  trimDisabled = false,
  textStyle,
  style,
  onChangeText,
  nativeOnChangeText,
  onSubmit,
  onErrorText,
}: CustomInputProps<Id>) => {
  const { t } = useLocalization();
  const texts = useFieldTextStyles();
  const titleId = useId();
  const input = useRef<TextInputInstance>(null);
  const isRefocusing = useRef(false);
  const trimValue = (newText: string) => (trimDisabled ? newText : newText.trim());
  const [text, setText] = useLocalText(value, trimValue);
  const reported = trimValue(text);
  const [isFocused, setIsFocused] = useState(false);
  /** Text that failed the validation. The error disappears when the parent sets another text. */
  const [wrongText, setWrongText] = useState<string>();
  const isWrong = wrongText === reported;
  const [isHidden, setIsHidden] = useState(true);
  const isPassword = type === InputType.PASSWORD;
  const isNameOrCode = autoCapitalize === 'words' || autoCapitalize === 'characters';
  const isCorrected = !isPassword && !isEmailType(type) && !isNameOrCode;
  const shown = isFocused ? text : formatPrice(type, text);
  // Formatted amounts already end with "€".
  const unit = appendString && !shown.endsWith(appendString) && appendString;
  const mark = optional ? ` (${t('insurances.optional')})` : '';
  const label = fieldLabel((title ?? placeholder ?? '') + mark, title === undefined ? undefined : titleId);

  const handleChange = (cleaned: string) => {
    // A `maxLength` of the field itself would count the blanks of a pasted code.
    const newText = cleaned.slice(0, maxLength || undefined);
    setText(newText);
    onChangeText?.(id as Id, trimValue(newText));
    nativeOnChangeText?.(trimValue(newText));
  };

  /** On Android, a field keeps the focus while its keyboard is hidden, and another `focus` does nothing. */
  const openKeyboard = () => {
    if (input.current?.isFocused() && !Keyboard.isVisible()) {
      isRefocusing.current = true;
      input.current.blur();
    }
    input.current?.focus();
  };

  /** Before the focus, the field showed the amount as "50,00 €". */
  const selectAmount = useEffectEvent(() => {
    if (text !== formatPrice(type, text)) selectAgain(input.current, text);
  });

  useLayoutEffect(() => {
    if (isFocused) selectAmount();
  }, [isFocused]);

  const handleFocus = () => {
    isRefocusing.current = false;
    setIsFocused(!disabled);
    setWrongText(undefined);
  };

  const handleBlur = () => {
    // Validated now, the text would flash an error; once more selected, the next letter would replace it.
    if (isRefocusing.current) return;
    setIsFocused(false);
    if (disabled || (reported === '' && type !== InputType.TEXT_NOT_EMPTY)) return;
    const isValid = validators[type](reported);
    setWrongText(isValid ? undefined : reported);
    onErrorText?.(id as Id, isValid);
  };

  return (
    <View>
      <Touchable
        accessible={false}
        activeOpacity={1}
        disabled={disabled}
        onPress={openKeyboard}
        style={[
          field.box,
          isFocused && field.focused,
          isWrong && field.wrong,
          disabled && field.disabled,
          style,
        ]}
      >
        {(title !== undefined || optional) && (
          <Text {...label.title} style={[texts.title, titleStyle]}>
            {title}
            <Text style={styles.optional}>{mark}</Text>
          </Text>
        )}
        <View style={styles.line}>
          <TextInput
            {...label.field}
            aria-invalid={isWrong}
            autoCapitalize={autoCapitalize}
            autoComplete={autoComplete}
            autoCorrect={isCorrected}
            clean={(typed) => cleanTypedText(type, typed)}
            contextMenuHidden={secure}
            editable={!disabled}
            keyboardType={getKeyboard(type)}
            maxFontSizeMultiplier={text === '' ? maxTitleFontScale : maxFontScale}
            multiline={multiline}
            numberOfLines={numberOfLines}
            onBlur={handleBlur}
            onChangeText={handleChange}
            onFocus={handleFocus}
            onSubmitEditing={onSubmit}
            placeholder={placeholder}
            placeholderTextColor={colors.bk4}
            ref={input}
            secureTextEntry={isPassword && isHidden}
            // Android selects the text once more when the size of a focused field changes.
            selectTextOnFocus={!secure && !multiline && !isFocused}
            style={[
              texts.value,
              styles.text,
              text === '' && styles.empty,
              unit ? styles.hugging : styles.filling,
              multiline && styles.area,
              disabled && field.disabledValue,
              { height },
              textStyle,
            ]}
            value={shown}
          />
          {unit && <Text style={[texts.value, styles.appended]}>{unit}</Text>}
          {showCounter && <Counter length={reported.length} maxLength={maxLength} />}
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
