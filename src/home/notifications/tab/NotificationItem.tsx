import { StyleSheet, View } from 'react-native';
import { capitalizeFirstLetter } from '@/core/formatters/texts';
import { getMemoizedComponentStyles } from '@/core/styles/memoizedStyles';
import { IconBadge } from '@/ui/blocks/IconBadge';
import { Images } from '@/ui/images';
import { useFluidLayout } from '@/ui/layout/FluidLayout';
import { Touchable } from '@/ui/press/Touchable';
import { HtmlText } from '@/ui/text/HtmlText';
import { htmlToText } from '@/ui/text/htmlToText';
import { Text } from '@/ui/text/Text';
import { colors, fonts, getView } from '@/ui/theme';
import { getNotificationLabel } from '../models/getNotificationLabel';
import { notificationIcons } from '../models/notificationIcons';

interface Props {
  title: string;
  /** HTML. */
  description: string;
  /** Notification code. */
  type: string;
  /** Whether a press opens a screen. */
  enabled: boolean;
  onPress: () => void;
}

export const NotificationItem = ({ title, description, type, enabled, onPress }: Props) => {
  const { isTabletView } = useFluidLayout();
  const styles = getStyles(isTabletView);
  const icon = notificationIcons[type];
  const label = getNotificationLabel(title, htmlToText(description));

  const content = (
    <>
      <IconBadge icon={icon && Images[icon]} iconSize={26} style={!icon && styles.noBadge} />
      <View style={styles.texts}>
        <Text numberOfLines={2} style={styles.title}>
          {capitalizeFirstLetter(title)}
        </Text>
        <HtmlText baseStyle={styles.message} source={{ html: description }} />
      </View>
    </>
  );

  return enabled ? (
    <Touchable accessibilityLabel={label} onPress={onPress} style={styles.row}>
      {content}
    </Touchable>
  ) : (
    <View accessibilityLabel={label} accessible role="group" style={styles.row}>
      {content}
    </View>
  );
};

const getStyles = getMemoizedComponentStyles((isTablet: boolean) => {
  const { paddingCorner, spacingNormal } = getView(isTablet);
  return StyleSheet.create({
    row: {
      flexDirection: 'row',
      columnGap: spacingNormal,
      paddingHorizontal: paddingCorner,
      paddingVertical: spacingNormal,
    },
    noBadge: { backgroundColor: 'transparent' },
    texts: { flex: 1 },
    title: { color: colors.blue_corvena, fontFamily: fonts.bold, fontSize: fonts.h5Size },
    message: { color: colors.bk6, fontSize: fonts.h6Size },
  });
});
