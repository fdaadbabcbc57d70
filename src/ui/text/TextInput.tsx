import { TextInput as ToolkitTextInput, type TextInputProps } from 'react-native';
import type { Ref } from 'react';
import { isWorkaroundMailNeeded } from '@/core/configuration/native';
import { maxFontScale } from './maxFontScale';
import { useTextStyle } from './useTextStyle';

type Props = TextInputProps & { ref?: Ref<ToolkitTextInput> };

export const TextInput = ({ style, maxFontSizeMultiplier, ...props }: Props) => {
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
