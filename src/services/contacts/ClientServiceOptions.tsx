/*
 * Offers two ways into customer service. The accident card dials straight away at any hour, while
 * the question card follows the opening hours and leads to the contact options for `needInfo`.
 */
import { Analytics } from '@/core/analytics/analytics';
import { ClientService } from '@/core/analytics/generic';
import { navigateTo } from '@/core/navigation/navigator';
import { Screens } from '@/core/navigation/screens';
import { useLocalization } from '@/core/texts/useLocalization';
import { useClock } from '@/core/useClock';
import { ServiceOption } from '@/ui/blocks/ServiceOption';
import { Images } from '@/ui/images';
import { CardGrid } from '@/ui/layout/CardGrid';
import { GradientPage } from '@/ui/layout/GradientPage';
import { callUs } from './contacts';
import { isSupportOpen } from './isServiceActive';

/** Choice between help after an accident and a question. */
export const ClientServiceOptions = () => {
  const { t } = useLocalization();

  const chooseContact = () => {
    // Asks the clock again, as the card may have been drawn before closing time. At 20:00 the
    // press ends here, so it is neither logged nor leads to a screen.
    if (!isSupportOpen()) return;
    Analytics.generic.clientService(ClientService.info);
    // The type selects the list in `contacts`. Without it the next screen would show the options
    // after an accident.
    navigateTo(Screens.clientServiceActions, { type: 'needInfo' });
  };

  return (
    <GradientPage title="Servizio clienti">
      <CardGrid>
        <ServiceOption
          description={t('services.clientServices.callUsTime')}
          image={Images.ic_telefono}
          onPress={() => callUs(ClientService.accident, 'accidentPhone')}
          title="Hai avuto un sinistro?"
        />
        <ServiceOption
          active={useClock(isSupportOpen)}
          description="dal Lunedì al Venerdì dalle 8 alle 20"
          image={Images.ic_telefono}
          inactiveImage={Images.ic_telefono_inactive}
          onPress={chooseContact}
          title="Hai bisogno di info?"
        />
      </CardGrid>
    </GradientPage>
  );
};
