import { ScrollView, StyleSheet } from 'react-native';
import { getMemoizedComponentStyles } from '@/core/styles/memoizedStyles';
import { useLocalization } from '@/core/texts/useLocalization';
import { HeaderTitle } from '@/ui/header/HeaderTitle';
import { useFluidLayout } from '@/ui/layout/FluidLayout';
import { ErrorComponent } from '@/ui/loading/ErrorComponent';
import { colors, getView } from '@/ui/theme';
import type { ServiceMenu } from '../catalogue/models/catalogue';
import { useServices } from '../catalogue/useServices';
import { ServicesSections } from './ServicesSections';
import { ServicesSkeleton } from './ServicesSkeleton';
import { ServiceTile } from './ServiceTile';

/** All that the customer can ask for. */
export const Services = () => {
  const { t } = useLocalization();
  const { isTabletView, isFontScaling } = useFluidLayout();
  const styles = getStyles(isTabletView);
  const { services, isLoading, loadAgain } = useServices();

  /** A service without a name is one that only newer versions of the app know. */
  const getCards = (section: ServiceMenu) =>
    services?.items
      .filter(({ menu, title }) => title && menu === section)
      .sort((a, b) => a.position - b.position) ?? [];

  if (!services && !isLoading) return <ErrorComponent isUnderTabs onPress={loadAgain} type="tab" />;

  return (
    <ScrollView
      contentContainerStyle={styles.content}
      showsVerticalScrollIndicator={false}
      style={styles.page}
    >
      <HeaderTitle style={styles.header} text={t('services.services.title')} textStyle={styles.title} />
      {services ? (
        <ServicesSections
          drawCards={({ menu }) =>
            getCards(menu).map((card, index) => (
              <ServiceTile
                card={card}
                key={index}
                minHeight={(card.subtitle ? 138 : 112) + (isFontScaling ? 30 : 0)}
              />
            ))
          }
        />
      ) : (
        <ServicesSkeleton />
      )}
    </ScrollView>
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
