import type { ComponentProps, PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { getMemoizedComponentStyles } from '@/core/styles/memoizedStyles';
import { KeyboardAwareScrollView } from '@/ui/keyboard/KeyboardAwareScrollView';
import { LargeFieldsContext } from '@/ui/inputs/fieldTextStyles';
import { useFluidLayout } from '@/ui/layout/FluidLayout';
import { getView } from '@/ui/theme';
import { FlowPageFooter } from './FlowPageFooter';
import { FlowPageTitle } from './FlowPageTitle';

interface Props extends Partial<ComponentProps<typeof FlowPageTitle>> {
  /** Buttons for the previous and the next page; a page without a next one has none. */
  footer?: ComponentProps<typeof FlowPageFooter>;
}

/** Layout of a page of a flow: title, fields and footer. */
export const FlowForm = ({ footer, title, children, ...rest }: PropsWithChildren<Props>) => {
  const { dimensions, isTabletView } = useFluidLayout();
  const styles = getStyles(isTabletView);

  return (
    <KeyboardAwareScrollView
      contentContainerStyle={styles.fill}
      scrollViewStyle={styles.fill}
      showsVerticalScrollIndicator={false}
    >
      <View style={[styles.content, isTabletView && { paddingHorizontal: dimensions.width / 6 }]}>
        <View style={styles.form}>
          {title !== undefined && <FlowPageTitle {...rest} title={title} />}
          <LargeFieldsContext value={isTabletView}>{children}</LargeFieldsContext>
        </View>
        {footer && <FlowPageFooter {...footer} />}
      </View>
    </KeyboardAwareScrollView>
  );
};

const getStyles = getMemoizedComponentStyles((isTablet: boolean) => {
  const { paddingCorner, spacingNormal, spacingBig } = getView(isTablet);
  return StyleSheet.create({
    fill: { flexGrow: 1 },
    content: {
      flexGrow: 1,
      justifyContent: isTablet ? 'flex-start' : 'space-between',
      rowGap: isTablet ? 56 : spacingBig,
      paddingHorizontal: paddingCorner,
      paddingVertical: spacingNormal,
    },
    form: { rowGap: spacingNormal },
  });
});
