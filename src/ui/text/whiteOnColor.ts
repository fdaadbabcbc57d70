import { colors } from '@/ui/theme';

/** White alone is hard to read on yellow and on the light middle of a gradient. */
export const whiteOnColor = {
  color: colors.white,
  textShadowColor: 'rgba(0, 0, 0, 0.7)',
  textShadowOffset: { width: 0, height: 0 },
  textShadowRadius: 3,
} as const;
