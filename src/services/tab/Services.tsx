import { useLocalization } from '@/core/texts/useLocalization';
import { useFluidLayout } from '@/ui/layout/FluidLayout';
import { TabPage } from '@/ui/layout/TabPage';
import { ErrorComponent } from '@/ui/loading/ErrorComponent';
import type { ServiceMenu } from '../catalogue/models/catalogue';
import { useServices } from '../catalogue/useServices';
import { ServicesSections } from './ServicesSections';
import { ServicesSkeleton } from './ServicesSkeleton';
import { ServiceTile } from './ServiceTile';

export const Services = () => {
  const { t } = useLocalization();
  const { isFontScaling } = useFluidLayout();
  const { services, isRetryNeeded, retry } = useServices();

  /** Services without a title are unknown to this version of the app. */
  const getCards = (section: ServiceMenu) =>
    services?.items
      .filter(({ menu, title }) => title && menu === section)
      .sort((a, b) => a.position - b.position) ?? [];

  return (
    <TabPage title={t('services.services.title')}>
      {isRetryNeeded && <ErrorComponent onPress={retry} type="tab" />}
      {services ? (
        <ServicesSections
          renderCards={({ menu }) =>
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
    </TabPage>
  );
};
