import type { PropsWithChildren } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { isNotch } from '@/core/configuration/native';
import { getMemoizedComponentStyles } from '@/core/styles/memoizedStyles';
import { useDialog } from '@/platform/dialog';
import { useFluidLayout } from '@/ui/layout/FluidLayout';
import { colors, getView } from '@/ui/theme';
import { ModalTitle } from './ModalTitle';

/** The look that the modals around a backend operation share: a card at the foot of the screen, which the stack dims. */
export const ModalCard = ({ title, children }: PropsWithChildren<{ title?: string }>) => {
  const { isTabletView } = useFluidLayout();
  const styles = getStyles(isTabletView);

  return (
    <View style={styles.screen}>
      <View {...useDialog()} style={styles.card}>
        <ScrollView contentContainerStyle={styles.content} style={styles.scroll} bounces={false}>
          {title !== undefined && <ModalTitle>{title}</ModalTitle>}
          {children}
        </ScrollView>
      </View>
    </View>
  );
};

const getStyles = getMemoizedComponentStyles((isTablet: boolean) => {
  const { paddingCorner, spacingNormal, spacingBig } = getView(isTablet);
  return StyleSheet.create({
    screen: {
      flex: 1,
      justifyContent: 'flex-end',
      paddingHorizontal: paddingCorner,
      paddingTop: spacingBig,
      paddingBottom: isNotch() ? 22 : spacingNormal,
    },
    card: { flexShrink: 1, borderRadius: 8, backgroundColor: colors.white, overflow: 'hidden' },
    scroll: { flexGrow: 0 },
    content: { padding: spacingBig, rowGap: spacingBig },
  });
});
