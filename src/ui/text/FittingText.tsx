import type { TextProps } from 'react-native';
import { useFittingText } from '@/platform/fittingText';
import { useFluidLayout } from '@/ui/layout/FluidLayout';
import { Text } from './Text';

type Props = TextProps & { numberOfLines: number };

const Fitted = ({ style, ...props }: Props) => <Text {...props} {...useFittingText(style)} />;

/** Gets smaller where its lines have no room for it, and breaks no word. */
export const FittingText = (props: Props) => {
  const { dimensions } = useFluidLayout();
  return <Fitted key={`${props.children} ${dimensions.width}`} {...props} />;
};
