import { ActivityIndicator, type ImageSourcePropType, StyleSheet } from 'react-native';
import { IconBadge } from '@/ui/blocks/IconBadge';
import { Touchable } from '@/ui/press/Touchable';
import { colors } from '@/ui/theme';

interface IconProps {
  icon: ImageSourcePropType;
  disabled?: boolean;
  hasFailed?: boolean;
}

export const ReplyIcon = ({ icon, disabled, hasFailed }: IconProps) => (
  <IconBadge
    icon={icon}
    iconSize={20}
    size={SIZE}
    style={disabled ? styles.disabled : hasFailed && styles.failed}
  />
);

interface Props extends IconProps {
  accessibilityLabel: string;
  /** Shows a spinner, but doesn't disable the button. */
  isBusy?: boolean;
  onPress: () => void;
}

export const ReplyButton = ({ accessibilityLabel, isBusy = false, onPress, ...icon }: Props) => (
  <Touchable
    accessibilityLabel={accessibilityLabel}
    accessibilityState={{ busy: isBusy }}
    disabled={icon.disabled}
    onPress={onPress}
  >
    {isBusy ? <ActivityIndicator color={colors.blue_web} style={styles.busy} /> : <ReplyIcon {...icon} />}
  </Touchable>
);

const SIZE = 40;

const styles = StyleSheet.create({
  disabled: { backgroundColor: colors.bk1 },
  failed: { backgroundColor: colors.danger },
  busy: { width: SIZE, height: SIZE },
});
