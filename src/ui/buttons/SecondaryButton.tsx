import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';
import { colors } from '../theme';
import { CustomButton } from './CustomButton';

/** Button for the alternative to the main action. */
export const SecondaryButton = ({ disabled, ...props }: ComponentProps<typeof CustomButton>) => (
  <CustomButton
    {...props}
    buttonStyle={!disabled && styles.button}
    disabled={disabled}
    textStyle={!disabled && styles.title}
  />
);

const styles = StyleSheet.create({
  button: { backgroundColor: colors.white, borderWidth: 1, borderColor: colors.blue_web },
  title: { color: colors.blue_web },
});
