import { StyleSheet, View } from 'react-native';
import { useLocalization } from '@/core/texts/useLocalization';
import { Touchable } from '@/ui/press/Touchable';
import { maxTitleFontScale } from '@/ui/text/maxFontScale';
import { Text } from '@/ui/text/Text';
import { colors, fonts } from '@/ui/theme';

interface Props<Title extends string> {
  titles: readonly Title[];
  active: Title;
  onPress: (title: Title) => void;
}

export const FilterTabSwitch = <Title extends string>({ titles, active, onPress }: Props<Title>) => {
  const { t } = useLocalization();

  return (
    <View style={styles.row}>
      {titles.map((title) => {
        const isActive = title === active;
        return (
          <Touchable
            accessibilityLabel={isActive ? `${title} ${t('accessibility.selected')}` : title}
            hitSlop={REACH}
            key={title}
            onPress={() => onPress(title)}
            style={[styles.button, isActive && styles.active]}
          >
            <Text
              maxFontSizeMultiplier={maxTitleFontScale}
              style={[styles.title, isActive && styles.activeTitle]}
            >
              {title}
            </Text>
          </Touchable>
        );
      })}
    </View>
  );
};

/** Enlarges the touch area, because the buttons are low. */
const REACH = { top: 6, bottom: 6 };

const styles = StyleSheet.create({
  row: { flexDirection: 'row', columnGap: 8 },
  button: {
    alignItems: 'center',
    backgroundColor: colors.blue_corvena,
    borderRadius: 8,
    flex: 1,
    height: 36,
    justifyContent: 'center',
  },
  active: { backgroundColor: colors.white },
  title: { color: colors.white, fontFamily: fonts.bold, fontSize: fonts.h5Size },
  activeTitle: { color: colors.blue_corvena },
});
