import { useState } from 'react';
import { Image, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { cleanTypedPlate } from '@/core/formatters/texts';
import { Images } from '@/ui/images';
import { useFluidLayout } from '@/ui/layout/FluidLayout';
import { maxTitleFontScale } from '@/ui/text/maxFontScale';
import { Text } from '@/ui/text/Text';
import { TextInput } from '@/ui/text/TextInput';
import { colors, fonts, getView } from '@/ui/theme';
import { isPlate, MAX_PLATE_LENGTH } from './isPlate';

interface Props {
  style?: StyleProp<ViewStyle>;
  nativeOnChangeText?: (text: string, isValid: boolean) => void;
}

const PLACEHOLDER = 'Inserisci la targa';

/** Width of a bold capital letter, as a fraction of the font size. */
const LETTER_WIDTH = 0.65;

/** Text field in the shape of an Italian number plate. */
export const LicensePlateInput = ({ style, nativeOnChangeText }: Props) => {
  const { dimensions } = useFluidLayout();
  const [text, setText] = useState('');
  const [isFocused, setIsFocused] = useState(false);
  const [isWrong, setIsWrong] = useState(false);
  const isPlaceholderShown = text === '' && !isFocused;
  const room = dimensions.width - 2 * (STRIP + getView().paddingCorner + PADDING);
  const fontSize = Math.min(44, room / (LETTER_WIDTH * text.length));

  const change = (typed: string) => {
    const plate = typed.slice(0, MAX_PLATE_LENGTH);
    setText(plate);
    nativeOnChangeText?.(plate, isPlate(plate));
  };

  const handleBlur = () => {
    setIsFocused(false);
    setIsWrong(text !== '' && !isPlate(text));
  };

  return (
    <View style={style}>
      <View style={styles.shadow}>
        <View style={styles.plate}>
          <View aria-hidden style={styles.strip}>
            <Image source={Images.ic_europe} style={styles.picture} />
            <Image source={Images.ic_letter_italy} style={styles.picture} />
          </View>
          <TextInput
            accessibilityLabel={PLACEHOLDER}
            aria-invalid={isWrong}
            autoCapitalize="characters"
            autoComplete="off"
            autoCorrect={false}
            clean={cleanTypedPlate}
            maxFontSizeMultiplier={isPlaceholderShown ? maxTitleFontScale : 1}
            onBlur={handleBlur}
            onChangeText={change}
            onFocus={() => setIsFocused(true)}
            placeholder={isFocused ? undefined : PLACEHOLDER}
            placeholderTextColor={colors.bk6}
            style={[styles.text, isPlaceholderShown ? styles.placeholder : { fontSize }]}
            value={text}
          />
          <View aria-hidden style={styles.strip}>
            <Image source={Images.ic_circle} style={styles.picture} />
          </View>
        </View>
      </View>
      <View style={styles.message}>
        {isWrong && (
          <Text accessibilityLiveRegion="polite" style={styles.error}>
            Attenzione! Dati non inseriti correttamente
          </Text>
        )}
      </View>
    </View>
  );
};

const STRIP = 40;
const PADDING = 8;

const styles = StyleSheet.create({
  shadow: { ...getView().shadow, borderRadius: 8, backgroundColor: colors.ultraLightGray },
  plate: { flexDirection: 'row', height: 80, borderRadius: 8, overflow: 'hidden' },
  strip: {
    width: STRIP,
    alignItems: 'center',
    justifyContent: 'space-evenly',
    backgroundColor: colors.blue_corvena,
  },
  picture: { width: 24, height: 24, resizeMode: 'contain' },
  text: {
    flex: 1,
    minWidth: 0,
    paddingHorizontal: PADDING,
    paddingVertical: 0,
    color: colors.ultraDarkGray,
    fontFamily: fonts.bold,
    textAlign: 'center',
  },
  placeholder: { fontFamily: fonts.regular, fontSize: fonts.h4Size },
  /** Keeps room for the error, so that the content below doesn't move while the customer taps it. */
  message: { minHeight: 32, paddingTop: 8 },
  error: { color: colors.danger, fontFamily: fonts.regular, fontSize: fonts.h6Size },
});
