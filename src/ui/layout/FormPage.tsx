import type { ReactNode } from 'react';
import { type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { getMemoizedComponentStyles } from '@/core/styles/memoizedStyles';
import { visibleScrollBar } from '@/platform/input/scrollBar';
import { HeaderTitle } from '@/ui/header/HeaderTitle';
import { Images } from '@/ui/images';
import { KeyboardAwareScrollView } from '@/ui/keyboard/KeyboardAwareScrollView';
import { useFluidLayout } from '@/ui/layout/FluidLayout';
import { TouchGuard } from '@/ui/press/TouchGuard';
import { Text } from '@/ui/text/Text';
import { colors, fonts, getView } from '@/ui/theme';

interface Props {
  title?: string;
  /** Shown before the title, or instead of it. */
  icon?: ImageSourcePropType;
  description?: string;
  /** Shows a close button beside the title, for a form without a navigation header. */
  onClose?: () => void;
  /** Rendered above the title. */
  top?: ReactNode;
  children?: ReactNode;
  /** At the bottom of the screen on phones, directly below the content on tablets. */
  footer?: ReactNode;
  /** Keeps the footer visible while the content scrolls, and shows the scroll bar. */
  isFooterFixed?: boolean;
  isCentred?: boolean;
}

/** Layout shared by all simple forms. A new `title` remounts the page, because it belongs to another step. */
export const FormPage = ({
  title,
  icon,
  description,
  onClose,
  top,
  children,
  footer,
  isFooterFixed = false,
  isCentred = false,
}: Props) => {
  const { dimensions, isTabletView } = useFluidLayout();
  const styles = getStyles(isTabletView);
  const margins = isTabletView && { marginHorizontal: dimensions.width / 6 };

  return (
    <TouchGuard key={title} style={styles.page}>
      <View style={[styles.scroll, isFooterFixed && styles.aboveFooter]}>
        <KeyboardAwareScrollView
          {...(isFooterFixed && visibleScrollBar)}
          contentContainerStyle={styles.fill}
          scrollViewStyle={styles.fill}
          showsVerticalScrollIndicator={isFooterFixed}
        >
          <View
            style={[
              styles.content,
              onClose && styles.underStatusBar,
              isFooterFixed && styles.lastContent,
              margins,
              isTabletView && isCentred && styles.centred,
            ]}
          >
            <View style={styles.form}>
              {top}
              {(title !== undefined || icon || onClose) && (
                <HeaderTitle
                  edit={onClose !== undefined}
                  icon={icon}
                  iconButton={Images.ic_close}
                  iconStyle={styles.icon}
                  onEditPress={onClose}
                  style={styles.header}
                  text={title}
                  titleNumberOfLines={6}
                  textStyle={styles.title}
                />
              )}
              {description !== undefined && <Text style={styles.description}>{description}</Text>}
              {children}
            </View>
            {!isFooterFixed && footer}
          </View>
        </KeyboardAwareScrollView>
      </View>
      {isFooterFixed && <View style={[styles.footer, margins]}>{footer}</View>}
    </TouchGuard>
  );
};

const getStyles = getMemoizedComponentStyles((isTablet: boolean) => {
  const { paddingCorner, paddingTop, paddingBottom, spacingNormal, spacingBig } = getView(isTablet);
  const bottom = paddingBottom + spacingNormal;
  return StyleSheet.create({
    page: { flex: 1, backgroundColor: colors.bk3 },
    fill: { flexGrow: 1 },
    content: {
      flexGrow: 1,
      justifyContent: isTablet ? 'flex-start' : 'space-between',
      rowGap: isTablet ? 56 : spacingBig,
      paddingHorizontal: paddingCorner,
      paddingTop: spacingNormal,
      paddingBottom: bottom,
    },
    underStatusBar: { paddingTop },
    scroll: { flexGrow: 1, flexShrink: 1 },
    /** On tablets, it is only as high as its content, so that the footer follows directly. */
    aboveFooter: { flexGrow: isTablet ? 0 : 1 },
    lastContent: { paddingBottom: spacingBig },
    footer: { paddingHorizontal: paddingCorner, paddingTop: spacingNormal, paddingBottom: bottom },
    centred: { justifyContent: 'center' },
    form: { rowGap: spacingNormal },
    header: { paddingHorizontal: 0 },
    icon: { width: 82, height: 82, resizeMode: 'contain' },
    title: { color: colors.blue_corvena },
    description: { color: colors.bk5, fontFamily: fonts.regular, fontSize: fonts.h5Size, lineHeight: 22 },
  });
});
