import { type ComponentProps } from 'react';
import { TextInput as ToolkitTextInput } from 'react-native';
import { isWorkaroundMailNeeded } from '@/core/configuration/native';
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
      underlineColorAndroid="transparent"
      {...props}
      maxFontSizeMultiplier={maxScale}
      style={useTextStyle(style, maxScale)}
    />
  );
};
