import { useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { cleanTypedCode } from '@/core/formatters/texts';
import { device } from '@/platform/device';
import { maxTitleFontScale } from '@/ui/text/maxFontScale';
import { Text } from '@/ui/text/Text';
import { TextInput } from '@/ui/text/TextInput';
import { colors, fonts } from '@/ui/theme';

interface Props {
  accessibilityLabel: string;
  code: string;
  onChangeCode: (code: string) => void;
  /** Number before the code in the SMS. Some keyboards insert both as one. */
  prefix: string;
  codeLength?: number;
  /** Shown below the field. TalkBack reads it with the field, whose focus interrupts the live text. */
  errorMessage?: string;
  /** Marks the boxes as wrong, and makes the field read-only. */
  error?: boolean;
}

/** Renders a box for each character. The text input that takes them lies over the boxes, invisible. */
export const OtpInputField = ({
  accessibilityLabel,
  code,
  onChangeCode,
  prefix,
  codeLength = 6,
  errorMessage,
  error = false,
}: Props) => {
  const [isFocused, setIsFocused] = useState(false);
  const place = Math.min(code.length, codeLength - 1);

  const change = (typed: string) => {
    const digits = typed.replace(/\D/g, '');
    const hasPrefix = digits.length === prefix.length + codeLength && digits.startsWith(prefix);
    const newCode = cleanTypedCode(hasPrefix ? digits.slice(prefix.length) : typed, codeLength);
    onChangeCode(newCode);
    if (newCode.length === codeLength) Keyboard.dismiss();
  };

  return (
    <View style={styles.boxes}>
      {Array.from({ length: codeLength }, (_, index) => (
        <View
          key={index}
          aria-hidden
          style={[styles.box, error && styles.wrong, isFocused && index === place && styles.current]}
        >
          <Text maxFontSizeMultiplier={maxTitleFontScale} style={styles.character}>
            {code[index] ?? ' '}
          </Text>
        </View>
      ))}
      <TextInput
        accessibilityHint={device.os === 'android' ? errorMessage : undefined}
        accessibilityLabel={accessibilityLabel}
        autoFocus
        autoComplete={device.os === 'ios' ? 'one-time-code' : 'sms-otp'}
        caretHidden
        editable={!error}
        keyboardType="number-pad"
        onBlur={() => setIsFocused(false)}
        onChangeText={change}
        onFocus={() => setIsFocused(true)}
        style={styles.input}
        textContentType="oneTimeCode"
        value={code}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  boxes: { flexDirection: 'row', columnGap: 8, maxWidth: 360 },
  box: {
    flex: 1,
    height: 52,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 6,
    borderColor: colors.bk1,
    backgroundColor: colors.white,
  },
  current: { borderColor: colors.blue_web },
  wrong: { borderColor: colors.danger },
  character: { color: colors.ultraDarkGray, fontFamily: fonts.bold, fontSize: fonts.h3Size },
  input: {
    ...StyleSheet.absoluteFill,
    color: 'transparent',
    // All digits lie at the left edge, so that a tap puts the caret behind them.
    fontSize: 1,
    backgroundColor: 'transparent',
  },
});
