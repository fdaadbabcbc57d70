import { type PropsWithChildren, useState } from 'react';
import {
  Animated,
  Image,
  type ImageStyle,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  type ViewStyle,
} from 'react-native';
import { useLocalization } from '@/core/texts/useLocalization';
import { useRotation } from '@/platform/motion/rotation';
import { joinHint } from '@/ui/accessibility/joinHint';
import { Images } from '@/ui/images';
import { Touchable } from '@/ui/press/Touchable';
import { Text } from '@/ui/text/Text';
import { colors, fonts, getView } from '@/ui/theme';

interface Props {
  title: string;
  initExpanded?: boolean;
  duration?: number;
  style?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
  iconStyle?: StyleProp<ImageStyle>;
}

export const Accordion = ({
  title,
  initExpanded = false,
  duration = 300,
  style,
  titleStyle,
  iconStyle,
  children,
}: PropsWithChildren<Props>) => {
  const { t } = useLocalization();
  const [isOpen, setIsOpen] = useState(initExpanded);
  const turned = useRotation(isOpen ? 0 : -180, duration);
  const toggle = () => setIsOpen(!isOpen);

  return (
    <Touchable accessible={false} activeOpacity={1} onPress={toggle} style={[styles.box, style]}>
      <Touchable
        accessibilityHint={joinHint(t(isOpen ? 'accessibility.close_detail' : 'accessibility.open_detail'))}
        accessibilityLabel={title}
        accessibilityState={{ expanded: isOpen }}
        activeOpacity={1}
        onPress={toggle}
        style={styles.row}
      >
        <Text style={[styles.title, isOpen && styles.openTitle, titleStyle]}>{title}</Text>
        <Animated.View style={turned}>
          <Image source={Images.ic_back} style={[styles.arrow, isOpen && styles.openArrow, iconStyle]} />
        </Animated.View>
      </Touchable>
      {isOpen && children}
    </Touchable>
  );
};

const { shadow, spacingNormal } = getView();

const styles = StyleSheet.create({
  box: {
    ...shadow,
    rowGap: spacingNormal,
    padding: spacingNormal,
    borderWidth: 1,
    borderColor: colors.white,
    borderRadius: 8,
    backgroundColor: colors.lighterWhite,
  },
  row: { flexDirection: 'row', alignItems: 'center', columnGap: spacingNormal },
  title: { flex: 1, color: colors.blue_corvena, fontFamily: fonts.bold, fontSize: fonts.h5Size },
  openTitle: { color: colors.bk6 },
  arrow: {
    width: 12,
    height: 12,
    resizeMode: 'contain',
    tintColor: colors.blue_corvena,
    transform: [{ rotate: '90deg' }],
  },
  openArrow: { tintColor: colors.bk6 },
});
