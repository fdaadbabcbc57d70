import { Image, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { BoxType } from '@/core/kinds/boxType';
import { getMemoizedComponentStyles } from '@/core/styles/memoizedStyles';
import type { TextKey } from '@/core/texts/textKey';
import { useLocalization } from '@/core/texts/useLocalization';
import { joinHint } from '@/ui/accessibility/joinHint';
import { Images } from '@/ui/images';
import { useFluidLayout } from '@/ui/layout/FluidLayout';
import { Touchable } from '@/ui/press/Touchable';
import { FittingText } from '@/ui/text/FittingText';
import { colors, fonts, getView } from '@/ui/theme';

interface Props<CallType> {
  type: BoxType;
  value?: string;
  /** Shown instead of `value`. */
  fieldText?: string;
  placeholder?: string;
  callType?: CallType;
  onPress?: (type: BoxType, value?: string, callType?: CallType) => void;
  /** Replaces the default hint of this `type`. */
  accessibilityHint?: string;
  style?: StyleProp<ViewStyle>;
}

const icons = {
  phone: Images.ic_user_contacts,
  address: Images.ic_indications,
  email: Images.ic_email,
  website: Images.ic_website,
  pec: Images.ic_email,
  add: Images.ic_add_default,
};

const emptyTexts: Partial<Record<BoxType, TextKey>> = {
  address: 'agency.no_address_saved',
  email: 'agency.no_email_saved',
};

/** Screen reader hint of each type; `true` appends the displayed text. */
const purposes: Partial<Record<BoxType, [TextKey, boolean?]>> = {
  phone: ['accessibility.to_call', true],
  address: ['accessibility.to_open_map'],
  email: ['accessibility.send_mail'],
  website: ['accessibility.navigate_to', true],
  pec: ['accessibility.send_mail'],
};

export const ContactBox = <CallType,>({
  type,
  value,
  fieldText,
  placeholder,
  callType,
  onPress,
  accessibilityHint,
  style,
}: Props<CallType>) => {
  const { t } = useLocalization();
  const { isTabletView } = useFluidLayout();
  const styles = getStyles(isTabletView);

  const shown = (fieldText ?? value ?? placeholder) || t(emptyTexts[type] ?? 'agency.no_number_saved');
  const [purpose, namesText] = purposes[type] ?? [];
  const hint = purpose && joinHint(t(purpose), ...(namesText ? [shown] : []));

  return (
    <Touchable
      accessibilityHint={accessibilityHint ?? hint}
      accessibilityLabel={shown}
      onPress={() => onPress?.(type, value, callType)}
      style={[style, styles.box]}
    >
      <View style={styles.row}>
        <FittingText style={[styles.text, !value && styles.emptyText]}>{shown}</FittingText>
        <Image source={icons[type]} style={[styles.icon, !value && styles.emptyIcon]} />
      </View>
    </Touchable>
  );
};

const getStyles = getMemoizedComponentStyles((isTablet: boolean) => {
  const { spacingNormal } = getView(isTablet);
  return StyleSheet.create({
    box: { marginBottom: spacingNormal, borderRadius: 8, backgroundColor: colors.bk2 },
    row: {
      flexDirection: 'row',
      alignItems: 'center',
      columnGap: spacingNormal,
      paddingHorizontal: spacingNormal,
      paddingVertical: 12,
    },
    text: { flex: 1, color: colors.blue_web, fontFamily: fonts.bold, fontSize: fonts.h5Size },
    emptyText: { color: colors.bk1 },
    icon: { width: 24, height: 24, resizeMode: 'contain', tintColor: colors.blue_web },
    emptyIcon: { tintColor: colors.bk1 },
  });
});
