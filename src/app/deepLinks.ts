import { useEffect } from 'react';
import { navigateTo } from '@/core/navigation/navigator';
import type { PlainScreenName } from '@/core/navigation/routeParams';
import { Screens, type ScreenName } from '@/core/navigation/screens';
import { useOnScreenRemoved } from '@/core/navigation/useOnScreenRemoved';
import { getInitialUrl, onUrl } from '@/platform/links';
import { confirmAndNavigate, confirmAndOpenList } from './confirmAndNavigate';
import { showFeedbackForm } from './showFeedbackForm';

const PREFIX = 'cvn://main/';
const FEEDBACK_FORM = 'cvn://main/medallia';
/** With the number of a family of policies. */
const POLICIES = /^polizza\/([^/]+)$/;

const screens = new Map<string, ScreenName>([
  ['tabs', Screens.home],
  ['tabs/profilo', Screens.profile],
  ['tabs/servizi', Screens.services],
  ['tabs/notifiche', Screens.notifications],
  ['tabs/menu', Screens.menu],
  ['apri_sinistro_salute', Screens.accidentHealthInsurance],
  ['come_contattarci', Screens.clientServiceActions],
  ['rovix24', Screens.towTruckPlates],
  ['apri_verifica_targa', Screens.licensePlateVerification],
  ['telemedicina', Screens.medicine],
  ['cerca_servizi', Screens.searchServices],
  ['apri_alert_meteo', Screens.alertWeather],
  ['archivio_polizze', Screens.archive],
  ['preventivatore', Screens.quotation],
  ['la_tua_agenzia', Screens.yourAgency],
  ['dati_di_accesso', Screens.profileAccessData],
]);

/** Lists that come over the open forms, with the screens that a choice there opens. A claim goes on beneath its list. */
const lists = new Map<string, [PlainScreenName, ...ScreenName[]]>([
  ['apri_sinistro', [Screens.openAccidentInsurances]],
  ['archivio_sinistri', [Screens.accidentsArchive]],
  [
    'apri_prenotazione_prestazione',
    [
      Screens.bookingInsurances,
      Screens.booking,
      Screens.bookingDetails,
      Screens.bookingSummary,
      Screens.bookingHistory,
    ],
  ],
  [
    'assistenza_casa',
    [Screens.bookingHomeInsurances, Screens.bookingHomeProfessional, Screens.bookingHomeProfessionalSummary],
  ],
]);

const openScreen = (url: string) => {
  if (!url.startsWith(PREFIX)) return;
  const [path] = url.slice(PREFIX.length).split(/[?#]/);
  const list = lists.get(path);
  if (list) return confirmAndOpenList(...list);

  const family = POLICIES.exec(path)?.[1];
  const name = family ? Screens.insuranceSelect : screens.get(path);
  if (!name) return;

  confirmAndNavigate(name, () => {
    // A screen may read its parameters without asking whether there are any.
    navigateTo(name, (family ? { type: Number(family) } : {}) as never);
    // The tabs share their name with the first of them: once there, it is still to be shown.
    if (name === Screens.home) navigateTo(name);
  });
};

let isMainMounted = false;
let pendingUrl: string | undefined;

const openLink = (url: string) => {
  if (url === FEEDBACK_FORM) showFeedbackForm();
  else if (isMainMounted) openScreen(url);
  else pendingUrl = url;
};

/** Follows the links opened towards the app, the one that started it included. */
export const useDeepLinks = () =>
  useEffect(() => {
    getInitialUrl().then(
      (url) => url && openLink(url),
      () => {},
    );
    return onUrl(openLink);
  }, []);

/** Drawn with the signed-in screens: opens the link that came before the customer had signed in. */
export const usePendingLink = () => {
  useEffect(() => {
    isMainMounted = true;
    if (pendingUrl) openScreen(pendingUrl);
    pendingUrl = undefined;
  }, []);

  useOnScreenRemoved(() => {
    isMainMounted = false;
  });
};
