import { colors } from '@/ui/theme';

const defaultColor: ButtonColor = { background: colors.bk3, text: colors.blue_web };

const colorsByName: Record<string, ButtonColor | undefined> = {
  yellow: { background: colors.yellow, text: colors.white },
  blue: { background: colors.blue_web, text: colors.white },
};

interface ButtonColor {
  background: string;
  text: string;
}

/** The companies type the colour's name by hand, so upper and lower case may vary. */
export const getButtonColor = (color?: string) => colorsByName[String(color).toLowerCase()] ?? defaultColor;
