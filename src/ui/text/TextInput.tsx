import { type ComponentProps } from 'react';
import { TextInput as ToolkitTextInput } from 'react-native';
import { isWorkaroundMailNeeded } from '@/core/configuration/native';
import { localeManager } from '@/core/texts/localeManager';
import { maxFontScale } from './maxFontScale';
import { useTextStyle } from './useTextStyle';

export const TextInput = ({
  style,
  maxFontSizeMultiplier,
  ...props
}: ComponentProps<typeof ToolkitTextInput>) => {
  const maxScale = maxFontSizeMultiplier ?? maxFontScale;

  return (
    <ToolkitTextInput
      caretHidden={isWorkaroundMailNeeded()}
      // An iPhone's number pads have no such key: React Native adds it, in English.
      inputAccessoryViewButtonLabel={localeManager('common.buttons.btn_end')}
      underlineColorAndroid="transparent"
      {...props}
      maxFontSizeMultiplier={maxScale}
      style={useTextStyle(style, maxScale)}
    />
  );
};
