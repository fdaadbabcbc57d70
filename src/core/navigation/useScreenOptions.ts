import { useNavigation } from '@react-navigation/native';
import type { StackNavigationOptions } from '@react-navigation/stack';

/** Lets a screen change its own header and gestures. */
export const useScreenOptions = () =>
  useNavigation<{ setOptions: (options: StackNavigationOptions) => void }>().setOptions;
