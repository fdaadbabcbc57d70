import { isLusentaBuild } from '@/core/configuration/native';
import { partnerSites } from '@/core/configuration/partnerSites';

const { corvena, lusenta } = partnerSites.wellness;

/** Each company has its own name for the programme, and its own rules. */
const programmes = {
  corvena: { name: 'common.wellness.title', rules: corvena },
  lusenta: { name: 'common.wellness.lusenta_wellness', rules: lusenta },
} as const;

export const getProgramme = () => programmes[isLusentaBuild() ? 'lusenta' : 'corvena'];
