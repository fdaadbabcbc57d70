import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { Gradient } from '@/ui/layout/Gradient';
import { Touchable } from '@/ui/press/Touchable';
import { maxTitleFontScale } from '@/ui/text/maxFontScale';
import { Text } from '@/ui/text/Text';
import { whiteOnColor } from '@/ui/text/whiteOnColor';
import { colors, fonts, getView } from '@/ui/theme';

interface Props {
  status?: string;
  /** Colours of the status band; without them there is no band. */
  gradient?: readonly string[];
  onPress: () => void;
}

/** White text is unreadable on this gradient. */
const [PALE] = colors.GRAY_GRADIENT;

/** Card with a coloured band at the bottom that shows the status. */
export const StatusCard = ({ status, gradient, onPress, children }: PropsWithChildren<Props>) => (
  <Touchable onPress={onPress} style={styles.card}>
    <View style={styles.content}>{children}</View>
    {gradient && (
      <Gradient colors={gradient} isVertical style={styles.band}>
        <Text
          maxFontSizeMultiplier={maxTitleFontScale}
          style={[styles.status, gradient[0] === PALE ? styles.onPale : whiteOnColor]}
        >
          {status}
        </Text>
      </Gradient>
    )}
  </Touchable>
);

const { shadow, spacingNormal, spacingSmall } = getView();
const radius = 8;

const styles = StyleSheet.create({
  card: { ...shadow, flexGrow: 1, borderRadius: radius, backgroundColor: colors.white },
  content: { flexGrow: 1, rowGap: spacingNormal, padding: spacingNormal },
  band: {
    alignItems: 'center',
    padding: spacingSmall,
    borderBottomLeftRadius: radius,
    borderBottomRightRadius: radius,
  },
  status: { fontFamily: fonts.bold, fontSize: fonts.h5Size, textAlign: 'center' },
  onPale: { color: colors.ultraDarkGray },
});
