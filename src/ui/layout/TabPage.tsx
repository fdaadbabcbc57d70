import type { ComponentProps, PropsWithChildren } from 'react';
import { StyleSheet } from 'react-native';
import { getMemoizedComponentStyles } from '@/core/styles/memoizedStyles';
import { HeaderTitle } from '@/ui/header/HeaderTitle';
import { colors, getView } from '@/ui/theme';
import { TourScrollView } from '@/ui/tour/TourScrollView';
import { useFluidLayout } from './FluidLayout';

type Header = Pick<ComponentProps<typeof HeaderTitle>, 'edit' | 'editLabel' | 'iconButton' | 'onEditPress'>;

interface Props extends Header {
  title: string;
}

/** Layout of a tab: the title scrolls with the content. */
export const TabPage = ({ title, children, ...header }: PropsWithChildren<Props>) => {
  const { isTabletView } = useFluidLayout();
  const styles = getStyles(isTabletView);

  return (
    <TourScrollView
      contentContainerStyle={styles.content}
      showsVerticalScrollIndicator={false}
      style={styles.page}
    >
      <HeaderTitle {...header} style={styles.header} text={title} textStyle={styles.title} />
      {children}
    </TourScrollView>
  );
};

const getStyles = getMemoizedComponentStyles((isTablet: boolean) => {
  const { paddingCorner, paddingTab, paddingTop, spacingBig } = getView(isTablet);
  return StyleSheet.create({
    page: { backgroundColor: colors.bk3 },
    content: { rowGap: spacingBig, paddingTop, paddingBottom: paddingTab, paddingHorizontal: paddingCorner },
    header: { paddingHorizontal: 0 },
    title: { color: colors.blue_corvena },
  });
});
