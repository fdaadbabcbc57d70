import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';
import { CustomButton } from '@/ui/buttons/CustomButton';
import { colors } from '@/ui/theme';

type Props = ComponentProps<typeof CustomButton>;

/** The way on: dark enough to be found and read at a glance. */
export const MainButton = (props: Props) => <CustomButton {...props} buttonStyle={styles.main} />;

/** Another way, for those who can't or won't take the main one. */
export const OtherButton = ({ disabled, ...props }: Props) => (
  <CustomButton
    {...props}
    buttonStyle={styles.other}
    disabled={disabled}
    textStyle={!disabled && styles.otherTitle}
  />
);

const styles = StyleSheet.create({
  main: { backgroundColor: colors.blue_corvena },
  other: { backgroundColor: colors.white, borderWidth: 1, borderColor: colors.blue_web },
  otherTitle: { color: colors.blue_web },
});
