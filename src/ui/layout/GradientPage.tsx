import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { getMemoizedComponentStyles } from '@/core/styles/memoizedStyles';
import { HeaderTitle } from '@/ui/header/HeaderTitle';
import { Text } from '@/ui/text/Text';
import { colors, fonts, getView } from '@/ui/theme';
import { useFluidLayout } from './FluidLayout';
import { Gradient } from './Gradient';

interface Props {
  title: string;
  text?: string;
  gradient?: readonly string[];
  children?: ReactNode;
}

/** Page with a title and options, on the same gradient as the header above it. */
export const GradientPage = ({ title, text, gradient = colors.BLUE_GRADIENT, children }: Props) => {
  const { isTabletView } = useFluidLayout();
  const styles = getStyles(isTabletView);

  return (
    <Gradient colors={gradient} style={styles.page}>
      <ScrollView
        contentContainerStyle={styles.content}
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
      >
        <HeaderTitle style={styles.header} text={title} />
        {text !== undefined && <Text style={styles.text}>{text}</Text>}
        {children}
      </ScrollView>
    </Gradient>
  );
};

const getStyles = getMemoizedComponentStyles((isTablet: boolean) => {
  const { paddingCorner, paddingBottom, spacingNormal } = getView(isTablet);
  return StyleSheet.create({
    page: { flex: 1 },
    content: {
      rowGap: spacingNormal,
      paddingHorizontal: paddingCorner,
      paddingTop: spacingNormal,
      paddingBottom: paddingBottom + spacingNormal,
    },
    header: { paddingHorizontal: 0 },
    text: { color: colors.white, fontFamily: fonts.regular, fontSize: fonts.h5Size, lineHeight: 22 },
  });
});
