import { ServiceType } from '@/core/kinds/serviceType';
import { navigateTo } from '@/core/navigation/navigator';
import { Screens } from '@/core/navigation/screens';
import type { ServiceCardModel } from '../catalogue/models/serviceCard';
import { useOpenService } from '../catalogue/useOpenService';
import { useServiceStatus } from './useServiceStatus';

/** Opens the service of a card, or a page that explains why it isn't available. */
export const useServicePress = () => {
  const getActive = useServiceStatus();
  const open = useOpenService();

  return (card: ServiceCardModel) => {
    const { service: type, title, activeImage: image, info } = card;
    if (!getActive(card)) navigateTo(Screens.unavailableService, { from: 'services', type, title, image });
    else open(info?.hasGuaranteeService ? ServiceType.medvolaGuarantees : type);
  };
};
