import { View, type ViewProps, type ViewStyle } from 'react-native';

interface Props extends ViewProps {
  colors: readonly string[];
  /** From top to bottom instead of from left to right. */
  isVertical?: boolean;
  /** Position of each colour, from 0 to 1; evenly spaced by default. */
  locations?: readonly number[];
}

export const Gradient = ({ colors, isVertical = false, locations, style, ...props }: Props) => {
  const stops = colors.map((color, index) => (locations ? `${color} ${locations[index] * 100}%` : color));
  const gradient = `linear-gradient(to ${isVertical ? 'bottom' : 'right'}, ${stops.join(', ')})`;

  // React Native and browsers have different names for the same property.
  return (
    <View
      {...props}
      style={[{ experimental_backgroundImage: gradient, backgroundImage: gradient } as ViewStyle, style]}
    />
  );
};
