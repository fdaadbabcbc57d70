import { type ComponentProps, useState } from 'react';
import { TextInput as ToolkitTextInput } from 'react-native';
import { isWorkaroundMailNeeded } from '@/core/configuration/native';
import { localeManager } from '@/core/texts/localeManager';
import { maxFontScale } from './maxFontScale';
import { useTextStyle } from './useTextStyle';

interface Props extends ComponentProps<typeof ToolkitTextInput> {
  /** Applied to the typed text before it is reported. */
  clean?: (typed: string) => string;
}

/** Invisible character that iPhones leave in dictated texts. */
const DICTATION_MARK = '\uFFFC';

/**
 * Reports the cleaned text, but shows it only after the customer has left the field: meanwhile, another text
 * than the typed one would end a dictation on iPhones, and make Android's keyboards repeat letters.
 */
export const TextInput = ({
  clean = (typed) => typed,
  multiline,
  value,
  onBlur,
  onChangeText,
  style,
  maxFontSizeMultiplier,
  ...props
}: Props) => {
  const maxScale = maxFontSizeMultiplier ?? maxFontScale;
  const [typed, setTyped] = useState<string>();
  const toReported = (text: string) => clean(text.replaceAll(DICTATION_MARK, ''));
  const isAsTyped = typed !== undefined && toReported(typed) === value;

  return (
    <ToolkitTextInput
      caretHidden={isWorkaroundMailNeeded()}
      // An iPhone's number pads have no such key: React Native adds it, in English.
      inputAccessoryViewButtonLabel={multiline ? undefined : localeManager('common.buttons.btn_end')}
      returnKeyType={multiline ? 'default' : 'done'}
      underlineColorAndroid="transparent"
      {...props}
      maxFontSizeMultiplier={maxScale}
      multiline={multiline}
      onBlur={(event) => {
        setTyped(undefined);
        onBlur?.(event);
      }}
      onChangeText={(text) => {
        setTyped(text);
        onChangeText?.(toReported(text));
      }}
      style={useTextStyle(style, maxScale)}
      value={isAsTyped ? typed : value}
    />
  );
};
