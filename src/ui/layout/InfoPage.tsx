import type { ReactNode } from 'react';
import {
  type ImageSourcePropType,
  type ImageStyle,
  ScrollView,
  type StyleProp,
  StyleSheet,
  View,
} from 'react-native';
import { getMemoizedComponentStyles } from '@/core/styles/memoizedStyles';
import { useLocalization } from '@/core/texts/useLocalization';
import { joinHint } from '@/ui/accessibility/joinHint';
import { NumberedList } from '@/ui/blocks/NumberedList';
import { HeaderTitle } from '@/ui/header/HeaderTitle';
import { Images } from '@/ui/images';
import { UnderstoodButton } from '@/ui/modals/UnderstoodButton';
import { PageHeading } from '@/ui/text/Heading';
import { maxTitleFontScale } from '@/ui/text/maxFontScale';
import { Text } from '@/ui/text/Text';
import { colors, fonts, getView } from '@/ui/theme';
import { useFluidLayout } from './FluidLayout';

interface Props {
  icon?: ImageSourcePropType;
  iconStyle?: StyleProp<ImageStyle>;
  title: string;
  text?: string;
  steps?: readonly string[];
  children?: ReactNode;
  /** Replaces the button; `false` renders none. */
  footer?: ReactNode;
  /** Called by the close button and by the button at the bottom; the page doesn't close itself. */
  onUnderstood: () => void;
}

/** Explains how a service works, before it is used. */
export const InfoPage = ({ icon, iconStyle, title, text, steps, children, footer, onUnderstood }: Props) => {
  const { t } = useLocalization();
  const { isTabletView } = useFluidLayout();
  const styles = getStyles(isTabletView);

  return (
    <View style={styles.page}>
      <HeaderTitle
        edit
        icon={icon}
        iconButton={Images.ic_close}
        iconStyle={[styles.icon, iconStyle]}
        onEditPress={onUnderstood}
      />
      <ScrollView contentContainerStyle={styles.content} style={styles.scroll}>
        <PageHeading style={styles.title}>{title}</PageHeading>
        {text !== undefined && (
          <Text maxFontSizeMultiplier={maxTitleFontScale} style={styles.text}>
            {text}
          </Text>
        )}
        {steps && <NumberedList texts={steps} />}
        {children}
      </ScrollView>
      {footer !== false && (
        <View style={styles.foot}>
          {footer ?? (
            <UnderstoodButton
              accessibilityHint={joinHint(t('accessibility.navigate_to'), t('accessibility.previous_page'))}
              onPress={onUnderstood}
            />
          )}
        </View>
      )}
    </View>
  );
};

const getStyles = getMemoizedComponentStyles((isTablet: boolean) => {
  const { paddingCorner, paddingTop, paddingBottom, spacingNormal, spacingBig } = getView(isTablet);
  return StyleSheet.create({
    page: { flex: 1, paddingTop, backgroundColor: colors.bk3 },
    icon: { width: 82, height: 82, resizeMode: 'contain' },
    scroll: { flex: 1 },
    content: { rowGap: spacingBig, padding: paddingCorner, paddingBottom: paddingCorner + paddingBottom },
    title: { color: colors.blue_corvena, fontFamily: fonts.bold, fontSize: fonts.h3Size, lineHeight: 30 },
    text: { color: colors.blue_web, fontFamily: fonts.bold, fontSize: fonts.h5Size, lineHeight: 22 },
    foot: {
      paddingHorizontal: paddingCorner,
      paddingTop: spacingNormal,
      paddingBottom: paddingBottom + spacingNormal,
    },
  });
});
