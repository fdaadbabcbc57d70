import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';
import { useLocalization } from '@/core/texts/useLocalization';
import { useFluidLayout } from '@/ui/layout/FluidLayout';
import { getView } from '@/ui/theme';
import { getPhoneColumns } from './getPhoneColumns';
import { type Section, sections } from './sections';
import { ServicesSection } from './ServicesSection';

/** Sections of the services tab. `renderCards` renders the content of each. */
export const ServicesSections = ({ renderCards }: { renderCards: (section: Section) => ReactElement[] }) => {
  const { t } = useLocalization();
  const { dimensions, isTabletView } = useFluidLayout();
  const narrowColumns = isTabletView ? 2 : getPhoneColumns(dimensions.width);

  return (
    <View style={styles.sections}>
      {sections.map((section) => (
        <ServicesSection
          accessibilityLabel={t(section.accessibilityLabel)}
          columns={section.isWide ? 2 : narrowColumns}
          isHalf={isTabletView && !section.isWide}
          key={section.menu}
          title={t(section.title)}
        >
          {renderCards(section)}
        </ServicesSection>
      ))}
    </View>
  );
};

const styles = StyleSheet.create({
  sections: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    columnGap: getView().spacingNormal,
    rowGap: getView().spacingBig,
  },
});
