import { useState } from 'react';
import { type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { getUseMockData } from '@/core/demo/selectors';
import { useAppSelector } from '@/core/state';
import { Chevron } from '@/ui/blocks/Chevron';
import { IconBadge } from '@/ui/blocks/IconBadge';
import { Touchable } from '@/ui/press/Touchable';
import { maxTitleFontScale } from '@/ui/text/maxFontScale';
import { Text } from '@/ui/text/Text';
import { colors, fonts, getView } from '@/ui/theme';
import { SettingSwitch } from './SettingSwitch';
import { useAccessibilitySettingRow } from './useAccessibilitySettingRow';

interface Props<Id> {
  icon: ImageSourcePropType;
  title: string;
  description?: string;
  hasSwitch?: boolean;
  isSwitchActive?: boolean;
  onSwitchPressed?: (isActive: boolean, id: Id) => void;
  id?: Id;
  /** Called by a press anywhere on a row without a switch. */
  onArrowPressed?: () => void;
}

/** Row of a settings list: it has a switch, opens a screen or only shows information. */
export const SettingRow = <Id = undefined,>({
  icon,
  title,
  description,
  hasSwitch = false,
  isSwitchActive = false,
  onSwitchPressed,
  id,
  onArrowPressed,
}: Props<Id>) => {
  const isDemo = useAppSelector(getUseMockData);
  const [isDemoActive, setIsDemoActive] = useState(false);
  const { accessibilityHintEdit, accessibilityHintSwitch, accessibilityLabelSwitch } =
    useAccessibilitySettingRow(title, description);
  const name = description ? `${title} ${description}` : title;
  const texts = (
    <>
      <Text maxFontSizeMultiplier={maxTitleFontScale} style={styles.title}>
        {title}
      </Text>
      {description !== undefined && (
        <Text maxFontSizeMultiplier={maxTitleFontScale} style={styles.description}>
          {description}
        </Text>
      )}
    </>
  );

  if (hasSwitch || !onArrowPressed) {
    return (
      <View style={styles.row}>
        <IconBadge icon={icon} iconSize={32} />
        <View accessibilityLabel={name} accessible style={styles.texts}>
          {texts}
        </View>
        {hasSwitch && (
          <SettingSwitch
            accessibilityHint={accessibilityHintSwitch}
            accessibilityLabel={accessibilityLabelSwitch}
            isActive={isDemo ? isDemoActive : isSwitchActive}
            onSwitchPress={(isActive) =>
              isDemo ? setIsDemoActive(isActive) : onSwitchPressed?.(isActive, id as Id)
            }
          />
        )}
      </View>
    );
  }

  return (
    <Touchable
      accessibilityHint={accessibilityHintEdit}
      accessibilityLabel={name}
      onPress={onArrowPressed}
      style={styles.row}
    >
      <IconBadge icon={icon} iconSize={32} />
      <View style={styles.texts}>{texts}</View>
      <Chevron />
    </Touchable>
  );
};

const { spacingNormal } = getView();

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: spacingNormal,
    padding: spacingNormal,
  },
  texts: { flex: 1 },
  title: { color: colors.black, fontFamily: fonts.bold, fontSize: fonts.h4Size },
  description: { color: colors.bk5, fontFamily: fonts.regular, fontSize: fonts.defaultSize },
});
