import { StyleSheet } from 'react-native';
import { Analytics } from '@/core/analytics/analytics';
import { ServiceType } from '@/core/kinds/serviceType';
import { useLocalization } from '@/core/texts/useLocalization';
import type { ServiceCardModel } from '@/services/catalogue/models/serviceCard';
import { useServices } from '@/services/catalogue/useServices';
import { ServicesSection } from '@/services/tab/ServicesSection';
import { ServicesSkeleton } from '@/services/tab/ServicesSkeleton';
import { ServiceTile } from '@/services/tab/ServiceTile';
import { useServicePress } from '@/services/tab/useServicePress';
import { useFluidLayout } from '@/ui/layout/FluidLayout';
import { colors } from '@/ui/theme';
import { TourTooltip } from '@/ui/tour/TourTooltip';
import { useTour } from '@/ui/tour/useTour';

const claimsStep = ['homeAccidentOpenAccidentsStep'] as const;

/** Shortcuts to the services used most. */
export const MenuServices = () => {
  const { t } = useLocalization();
  const { isTabletView, isFontScaling } = useFluidLayout();
  const { services } = useServices();
  const press = useServicePress();
  const tour = useTour('home', { steps: claimsStep, isReady: !!services });

  if (!services) return <ServicesSkeleton type="menu" />;

  const log = ({ title }: ServiceCardModel) => Analytics.service.onPressService(title);

  return (
    <ServicesSection
      accessibilityLabel={t('accessibility.accessibility_menu_services_label')}
      columns={isTabletView ? 4 : 2}
      title={t('menu.services_section_title')}
    >
      {services.menuItems.map((card) => {
        const isClaims = card.service === ServiceType.trackingAccidents;
        return (
          <TourTooltip
            key={card.service}
            onPress={() => {
              press(card);
              log(card);
            }}
            steps={isClaims ? claimsStep : []}
            tour={tour}
          >
            <ServiceTile
              card={card}
              imageStyle={isClaims && styles.claims}
              minHeight={isFontScaling ? 148 : 118}
              onOpen={() => log(card)}
            />
          </TourTooltip>
        );
      })}
    </ServicesSection>
  );
};

const styles = StyleSheet.create({ claims: { tintColor: colors.blue_corvena } });
