import { isLusentaBuild } from '@/core/configuration/native';
import { partnerSites } from '@/core/configuration/partnerSites';

const { corvena, lusenta } = partnerSites.wellness;

/** Name and rules of the programme, by company. */
const programmes = {
  corvena: { name: 'common.wellness.title', rules: corvena },
  lusenta: { name: 'common.wellness.lusenta_wellness', rules: lusenta },
} as const;

export const getProgramme = () => programmes[isLusentaBuild() ? 'lusenta' : 'corvena'];
