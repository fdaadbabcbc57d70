import { partnerSites } from '@/core/configuration/partnerSites';
import type { ImageKey } from '@/ui/images';

export interface RepairChain {
  name: string;
  image: ImageKey;
  url: string;
}

const { carglass, doctorglass, glassdrive, vetrocar } = partnerSites.repairChains;

/** In display order. */
export const renderLogo: readonly RepairChain[] = [
  { name: 'Carglass', image: 'logo_carglass', url: carglass },
  { name: 'Doctorglass', image: 'logo_doctorglass', url: doctorglass },
  { name: 'Glassdrive', image: 'logo_glassdrive', url: glassdrive },
  { name: 'Vetrocar', image: 'logo_vetrocar', url: vetrocar },
];
