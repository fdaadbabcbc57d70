import { getInitialConfiguration } from '@/core/configuration/native';
import { partnerSites } from '@/core/configuration/partnerSites';
import { forEnvironment } from './ssoUrl';

/** Matched against parts of the address, in this order. */
const getSites = (): [part: string, name: string][] => {
  const { web_site_rovix, web_site_medical } = getInitialConfiguration();
  return [
    [web_site_rovix, 'Ondavia.'],
    [forEnvironment(partnerSites.assistance).partnerId, 'Ondavia.'],
    ['preventivatore_auto', 'auto.'],
    ['preventivatore_casa', 'casa.'],
    ['preventivatore_salute', 'salute.'],
    ['preventivatore_famiglia', 'famiglia.'],
    ['preventivatore_viaggi', 'viaggi.'],
    ['preventivatore_previdenza', 'previdenza.'],
    [web_site_medical, 'Curevo.'],
    [forEnvironment(partnerSites.telemedicine).partnerId, 'Medvola.'],
    ['loyalty', 'Corvena 5093.'],
    ['bandyer', 'Bandyer'],
    ['review', 'Review'],
  ];
};

/**
 * Name of the site in the message that the demo can't open it. An unknown address counts as the company's own
 * site.
 */
export const webViewNameResolver = (source: { uri?: string } | undefined, isLusenta: boolean) => {
  const company = isLusenta ? 'Lusenta' : 'Corvena';
  const [part, name] = getSites().find(([site]) => source?.uri?.includes(site)) ?? ['', `${company}.`];
  return part.startsWith('preventivatore')
    ? `${company} nella sezione dedicata al preventivatore ${name}`
    : name;
};
