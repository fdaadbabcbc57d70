import type { ReactElement, ReactNode } from 'react';
import { SectionList, StyleSheet } from 'react-native';
import { getMemoizedComponentStyles } from '@/core/styles/memoizedStyles';
import { HeaderTitle } from '@/ui/header/HeaderTitle';
import { Images } from '@/ui/images';
import { TouchGuard } from '@/ui/press/TouchGuard';
import { Heading } from '@/ui/text/Heading';
import { colors, fonts, getView } from '@/ui/theme';
import { CardRow, toCardRows } from './CardRow';
import { useFluidLayout } from './FluidLayout';

interface Section<Item> {
  title?: string;
  data: readonly Item[];
}

interface Props<Item> {
  title: string;
  /** Shows a close button beside the title, for a list without a navigation header. */
  onClose?: () => void;
  /** Rendered between the title and the cards. */
  header?: ReactNode;
  sections: readonly Section<Item>[];
  renderCard: (item: Item) => ReactElement;
  /** Rendered instead of the cards if there are none. */
  empty?: ReactElement;
  /** Rendered under the title of a section without cards; by default such a section is omitted. */
  emptySection?: ReactElement;
}

const renderSingleCard = (element: ReactElement) => <CardRow items={[element]} renderItem={(item) => item} />;

/** Screen with a long list of cards, in two columns on tablets. */
export const CardList = <Item,>({
  title,
  onClose,
  header,
  sections,
  renderCard,
  empty,
  emptySection,
}: Props<Item>) => {
  const { isTabletView } = useFluidLayout();
  const styles = getStyles(isTabletView);
  const rows = sections
    .filter(({ data }) => emptySection || data.length > 0)
    .map((section) => ({ ...section, data: toCardRows(section.data, isTabletView) }));

  return (
    <TouchGuard style={styles.page}>
      <SectionList
        ListEmptyComponent={empty && renderSingleCard(empty)}
        ListHeaderComponent={
          <>
            <HeaderTitle
              edit={onClose !== undefined}
              iconButton={Images.ic_close}
              onEditPress={onClose}
              style={[styles.title, onClose && styles.underStatusBar]}
              text={title}
              textStyle={styles.titleText}
            />
            {header}
          </>
        }
        contentContainerStyle={styles.list}
        renderItem={({ item }) => <CardRow items={item} renderItem={renderCard} />}
        renderSectionFooter={({ section }) =>
          emptySection && section.data.length === 0 ? renderSingleCard(emptySection) : null
        }
        renderSectionHeader={({ section }) =>
          section.title === undefined ? null : <Heading style={styles.section}>{section.title}</Heading>
        }
        sections={rows}
        showsVerticalScrollIndicator={false}
        stickySectionHeadersEnabled={false}
      />
    </TouchGuard>
  );
};

const getStyles = getMemoizedComponentStyles((isTablet: boolean) => {
  const { paddingCorner, paddingTop, paddingBottom, spacingBig, spacingNormal } = getView(isTablet);
  return StyleSheet.create({
    page: { backgroundColor: colors.bk3 },
    list: { paddingTop: spacingNormal, paddingBottom: paddingBottom + spacingNormal },
    title: { marginBottom: spacingBig },
    underStatusBar: { marginTop: paddingTop - spacingNormal },
    titleText: { color: colors.blue_corvena },
    section: {
      marginBottom: spacingNormal,
      paddingHorizontal: paddingCorner,
      color: colors.blue_corvena,
      fontFamily: fonts.bold,
      fontSize: fonts.h4Size,
    },
  });
});
