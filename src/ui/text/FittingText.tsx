import type { TextProps } from 'react-native';
import { useFittingText } from '@/platform/accessibility/fittingText';
import { useFluidLayout } from '@/ui/layout/FluidLayout';
import { Text } from './Text';

const Fitted = ({ style, ...props }: TextProps) => <Text {...props} {...useFittingText(style)} />;

/** Shrinks the font until the text fits its lines without breaking a word. */
export const FittingText = (props: TextProps) => {
  const { dimensions } = useFluidLayout();
  return <Fitted key={`${props.children} ${dimensions.width}`} {...props} />;
};
