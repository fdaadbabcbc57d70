import type { PropsWithChildren, ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { isNotch } from '@/core/configuration/native';
import { getMemoizedComponentStyles } from '@/core/styles/memoizedStyles';
import { useDialog } from '@/platform/accessibility/dialog';
import { visibleScrollBar } from '@/platform/input/scrollBar';
import { useFluidLayout } from '@/ui/layout/FluidLayout';
import { colors, getView } from '@/ui/theme';
import { ModalTitle } from './ModalTitle';

interface Props {
  title?: string;
  /** Stay visible below a text that has to scroll. */
  buttons?: ReactNode;
}

/**
 * Card at the bottom of the screen, shared by the modals around a backend operation. The stack dims the
 * screen behind it.
 */
export const ModalCard = ({ title, buttons, children }: PropsWithChildren<Props>) => {
  const { isTabletView } = useFluidLayout();
  const styles = getStyles(isTabletView);

  return (
    <View style={styles.screen}>
      <View {...useDialog()} style={styles.card}>
        <ScrollView
          {...visibleScrollBar}
          bounces={false}
          contentContainerStyle={[styles.content, !!buttons && styles.overButtons]}
          style={styles.scroll}
        >
          {title !== undefined && <ModalTitle>{title}</ModalTitle>}
          {children}
        </ScrollView>
        {buttons && <View style={styles.buttons}>{buttons}</View>}
      </View>
    </View>
  );
};

const getStyles = getMemoizedComponentStyles((isTablet: boolean) => {
  const { paddingCorner, spacingSmall, spacingNormal, spacingBig } = getView(isTablet);
  return StyleSheet.create({
    screen: {
      flex: 1,
      justifyContent: 'flex-end',
      paddingHorizontal: paddingCorner,
      paddingTop: spacingBig,
      paddingBottom: isNotch() ? 22 : spacingNormal,
    },
    card: {
      flexShrink: 1,
      alignSelf: 'center',
      width: '100%',
      maxWidth: 600,
      borderRadius: 8,
      backgroundColor: colors.white,
      overflow: 'hidden',
    },
    scroll: { flexGrow: 0 },
    content: { padding: spacingBig, rowGap: spacingBig },
    overButtons: { paddingBottom: spacingNormal },
    buttons: { padding: spacingBig, paddingTop: spacingSmall, rowGap: spacingBig },
  });
});
