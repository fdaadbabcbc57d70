import { getInitialConfiguration, isLusentaBuild } from '@/core/configuration/native';
import { partnerSites } from '@/core/configuration/partnerSites';
import { getIdentityHost, getSsoUrl, forEnvironment } from '@/core/links/ssoUrl';

/*
 * They carry what lets the customer in: never log them. The partners want tokens and encrypted texts as they are,
 * so nothing here is encoded that isn't said to be.
 */

const getCompany = () => (isLusentaBuild() ? '3' : '1');

/** The telemedicine that a customer has without a policy. */
export const getMedvolaUrl = (page: string, token: string) =>
  getSsoUrl(forEnvironment(partnerSites.telemedicine), `${page}?Token=${token}`);

/** The telemedicine of a policy. */
export const getMedvolaV2Url = (session: string) => {
  const partner = forEnvironment(partnerSites.telemedicine);
  return getSsoUrl(partner, `${partner.page}?GUID=${session}%26C=${getCompany()}`);
};

/** Its page is read out of two addresses, one within the other: what divides its query is encoded for both. */
export const getCuralisUrl = (session: string, accessToken: string) => {
  const partner = forEnvironment(partnerSites.healthNetwork);
  const target = encodeURIComponent(getSsoUrl(partner, partner.page));
  return (
    `https://${getIdentityHost()}/v1.0/auth/session?access_token=${accessToken}` +
    `&redirect_url=${target}GUID=${session}%2526C=${getCompany()}`
  );
};

/** The app in which a doctor is seen by video. */
export const getConsultationUrl = (customer: string) =>
  `iccdoc24cv://?p=${customer}&compagnia=${getCompany()}`;

export const getClinicUrl = (customer: string) => {
  const page = isLusentaBuild() ? 'lusenta' : 'corvena';
  const site = getInitialConfiguration().web_site_medical;
  return `${site}External/${page}.aspx?p=${customer}&compagnia=${getCompany()}`;
};
