import type { RouteParams } from '@/core/navigation/routeParams';
import { ServicesGeoLocator as kinds } from '@/core/kinds/servicesGeoLocator';
import { HealthFacilitiesForm } from './HealthFacilitiesForm';
import { LiquidationCentersForm } from './LiquidationCentersForm';

const forms = {
  [kinds.healthFacilities]: HealthFacilitiesForm,
  [kinds.liquidationCenter]: LiquidationCentersForm,
};

interface Props {
  type: RouteParams['EditSearch']['type'];
  onApplied?: () => void;
}

/**
 * Filter form for the types of places that need a filter before they can be searched. Scrolls, and stores the
 * filter itself.
 */
export const GeolocatorFilterPanel = ({ type, onApplied }: Props) => {
  const Form = forms[type];
  return <Form onApplied={onApplied} />;
};
