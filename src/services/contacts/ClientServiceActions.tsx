/*
 * Draws the contact options for the reason in the route, `accident` if none is given. The entries
 * of `contacts` hold the texts and effects. This screen drops the fire card for customers without
 * that service, and disables cards outside opening hours unless they are always active.
 */
import { getUseMockData } from '@/core/demo/selectors';
import { getSupportPhoneNumber } from '@/core/links/contacts';
import type { RouteProps } from '@/core/navigation/routeParams';
import { useAppSelector } from '@/core/state';
import { useLocalization } from '@/core/texts/useLocalization';
import { useClock } from '@/core/useClock';
import { ServiceOption } from '@/ui/blocks/ServiceOption';
import { Images } from '@/ui/images';
import { CardGrid } from '@/ui/layout/CardGrid';
import { GradientPage } from '@/ui/layout/GradientPage';
import { isDrenvoPresent } from '../catalogue/selectors';
import { contacts } from './contacts';
import { isSupportOpen } from './isServiceActive';

/** Contact options of the customer service, after an accident or for a question. */
export const ClientServiceActions = ({ route: { params } }: RouteProps<'ClientServiceActions'>) => {
  const { t } = useLocalization();
  const isDemo = useAppSelector(getUseMockData);
  const hasDrenvo = useAppSelector(isDrenvoPresent);
  // Kept up to date by the clock while the screen stays open. The press below calls
  // `isSupportOpen` again, since this value can lag: a card drawn at 19:59 may be pressed at
  // 20:00.
  const isOpen = useClock(isSupportOpen);

  return (
    <GradientPage title="Come vuoi contattarci?">
      <CardGrid>
        {contacts[params?.type ?? 'accident']
          .filter(({ isForDrenvo }) => hasDrenvo || !isForDrenvo)
          .map(({ title, description, image, tint, isAlwaysActive, open }) => {
            // On a Saturday only the cards with `isAlwaysActive` pass. The tint depends on this
            // too, so an inactive card gets none.
            const isActive = isAlwaysActive || isOpen;
            return (
              <ServiceOption
                key={title}
                active={isActive}
                description={description ? t(description) : getSupportPhoneNumber().trim()}
                disabledButton={!isActive}
                image={Images[image]}
                imageStyle={isActive && { tintColor: tint }}
                onPress={() => (isAlwaysActive || isSupportOpen()) && open(isDemo)}
                title={t(title)}
              />
            );
          })}
      </CardGrid>
    </GradientPage>
  );
};
