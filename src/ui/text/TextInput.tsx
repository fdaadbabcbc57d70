import { TextInput as ToolkitTextInput, type TextInputProps } from 'react-native';
import type { Ref } from 'react';
import { isWorkaroundMailNeeded } from '@/core/configuration/native';
import { largestText } from './growth';
import { useTextStyle } from './useTextStyle';

/** The box around a field shows that it has the focus. */
const noRing = { outlineColor: 'transparent' };

type Props = TextInputProps & { ref?: Ref<ToolkitTextInput> };

export const TextInput = ({ style, maxFontSizeMultiplier, ...props }: Props) => {
  const most = maxFontSizeMultiplier ?? largestText;

  return (
    <ToolkitTextInput
      caretHidden={isWorkaroundMailNeeded()}
      underlineColorAndroid="transparent"
      {...props}
      maxFontSizeMultiplier={most}
      style={[noRing, useTextStyle(style, most)]}
    />
  );
};
