import { StyleSheet, View } from 'react-native';
import { useLocalization } from '@/core/texts/useLocalization';
import { useFluidLayout } from '@/ui/layout/FluidLayout';
import { ShimmerBlade } from '@/ui/loading/Shimmer';
import { colors } from '@/ui/theme';
import { ServicesSection } from './ServicesSection';
import { ServicesSections } from './ServicesSections';

/** Placeholder of the services, on their tab or in the menu. The parent sets the margins. */
export const ServicesSkeleton = ({ type = 'services' }: { type?: 'services' | 'menu' }) => {
  const { t } = useLocalization();
  const { isTabletView, isFontScaling } = useFluidLayout();

  const renderBlocks = (count: number) =>
    Array.from({ length: count }, (_, index) => (
      <View key={index} style={[styles.block, isFontScaling && styles.tall]}>
        <ShimmerBlade style={styles.blade} />
      </View>
    ));

  return type === 'menu' ? (
    <ServicesSection columns={isTabletView ? 4 : 2} title={t('menu.services_section_title')}>
      {renderBlocks(4)}
    </ServicesSection>
  ) : (
    <ServicesSections renderCards={({ loaders }) => renderBlocks(loaders)} />
  );
};

const styles = StyleSheet.create({
  block: {
    height: 118,
    overflow: 'hidden',
    borderWidth: 1,
    borderColor: colors.grayBorder,
    borderRadius: 8,
  },
  tall: { height: 148 },
  blade: { height: '100%' },
});
