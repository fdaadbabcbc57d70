import { getInitialConfiguration, isLusentaBuild } from '@/core/configuration/native';
import { partnerSites } from '@/core/configuration/partnerSites';
import { getIdentityHost, getSsoUrl, forEnvironment } from '@/core/links/ssoUrl';

/*
 * These URLs contain credentials: never log them. The partners expect tokens and encrypted values unencoded,
 * so encode only what is encoded here.
 */

const getCompany = () => (isLusentaBuild() ? '3' : '1');

/** Telemedicine that is independent of policies. */
export const getMedvolaUrl = (page: string, token: string) =>
  getSsoUrl(forEnvironment(partnerSites.telemedicine), `${page}?Token=${token}`);

/** Telemedicine of a policy. */
export const getMedvolaV2Url = (session: string) => {
  const partner = forEnvironment(partnerSites.telemedicine);
  return getSsoUrl(partner, `${partner.page}?GUID=${session}%26C=${getCompany()}`);
};

/** The URL is nested in two others, so the separators of its query are encoded twice. */
export const getCuralisUrl = (session: string, accessToken: string) => {
  const partner = forEnvironment(partnerSites.healthNetwork);
  const target = encodeURIComponent(getSsoUrl(partner, partner.page));
  return (
    `https://${getIdentityHost()}/v1.0/auth/session?access_token=${accessToken}` +
    `&redirect_url=${target}GUID=${session}%2526C=${getCompany()}`
  );
};

/** Deep link into the app for video consultations. */
export const getConsultationUrl = (customer: string) =>
  `iccdoc24cv://?p=${customer}&compagnia=${getCompany()}`;

export const getClinicUrl = (customer: string) => {
  const page = isLusentaBuild() ? 'lusenta' : 'corvena';
  const site = getInitialConfiguration().web_site_medical;
  return `${site}External/${page}.aspx?p=${customer}&compagnia=${getCompany()}`;
};
