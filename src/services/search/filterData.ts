import { ServicesGeoLocator as kinds } from '@/core/kinds/servicesGeoLocator';
import type { ImageKey } from '@/ui/images';

/** Types of places, in display order. */
export const filterData: readonly { kind: kinds; title: string; icon: ImageKey }[] = [
  { kind: kinds.carShop, title: 'Carrozzerie fiduciarie', icon: 'ic_carrozzerie' },
  { kind: kinds.crystalCenter, title: 'Centri cristalli', icon: 'ic_centri_cristalli' },
  { kind: kinds.liquidationCenter, title: 'Centri liquidazione', icon: 'ic_centri_liquidazione' },
  { kind: kinds.healthFacilities, title: 'Strutture sanitarie', icon: 'ic_strutture_sanitarie' },
  { kind: kinds.agency, title: 'Agenzia', icon: 'ic_agenzie' },
  { kind: kinds.agent, title: 'Agente', icon: 'ic_agenzie' },
];
