import { Image, type ImageSourcePropType, StyleSheet } from 'react-native';
import { useLocalization } from '@/core/texts/useLocalization';
import { joinHint } from '@/ui/accessibility/joinHint';
import { IconBadge } from '@/ui/blocks/IconBadge';
import { Images } from '@/ui/images';
import { Touchable } from '@/ui/press/Touchable';
import { Text } from '@/ui/text/Text';
import { colors, fonts, getView } from '@/ui/theme';

interface Props {
  imageUrl: ImageSourcePropType;
  title: string;
  onPress: () => void;
}

export const WarrantyRow = ({ imageUrl, title, onPress }: Props) => {
  const { t } = useLocalization();

  return (
    <Touchable
      accessibilityHint={joinHint(t('accessibility.show_detail_of'), title)}
      accessibilityLabel={title}
      onPress={onPress}
      style={styles.row}
    >
      <IconBadge icon={imageUrl} iconSize={28} size={40} style={styles.badge} />
      <Text ellipsizeMode="tail" numberOfLines={2} style={styles.title}>
        {title}
      </Text>
      <Image source={Images.ic_next} style={styles.arrow} />
    </Touchable>
  );
};

const styles = StyleSheet.create({
  row: {
    ...getView().shadow,
    minHeight: 72,
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: 16,
    padding: 12,
    borderRadius: 8,
    backgroundColor: colors.white,
  },
  badge: { borderRadius: 8 },
  title: { flex: 1, color: colors.blue_corvena, fontFamily: fonts.bold, fontSize: fonts.h5Size },
  arrow: { width: 20, height: 20, resizeMode: 'contain', tintColor: colors.blue_web },
});
