import { useEffect } from 'react';
import { postRefreshTokenBackgroundLoading } from '@/access/actions/login';
import { navigateAfterLoading } from '@/core/navigation/loadingModal';
import { navigateTo } from '@/core/navigation/navigator';
import type { PlainScreenName } from '@/core/navigation/routeParams';
import { Screens, type ScreenName } from '@/core/navigation/screens';
import { useOnScreenRemoved } from '@/core/navigation/useOnScreenRemoved';
import { getInitialUrl, onUrl } from '@/platform/lifecycle/links';
import { confirmAndNavigate, confirmAndOpenList, isLogoutDue } from './confirmAndNavigate';
import { needsRefresh } from './gate/useTokenExpired';
import { showFeedbackForm } from './showFeedbackForm';
import { store } from './store/store';

const PREFIX = 'cvn://main/';
const FEEDBACK_FORM = 'cvn://main/medallia';
/** Ends with the number of an insurance type. */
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

/**
 * Lists that may already be open under a form, each with the screens it can open. They are pushed again:
 * going back to the open one would close the form.
 */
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
    // Some screens read their params without checking that there are any.
    navigateTo(name, (family ? { type: Number(family) } : {}) as never);
    // The tabs and their first tab have the same name: the first call opens the tabs, the second selects the
    // tab.
    if (name === Screens.home) navigateTo(name);
  });
};

let isMainMounted = false;
/** Opens after the next login. */
let pendingUrl: string | undefined;

/** Renews an expired session first, as the return to the app does: phones report the link before that. */
const openInSession = (url: string) => {
  if (needsRefresh(store.getState())) store.dispatch(postRefreshTokenBackgroundLoading());
  navigateAfterLoading(() => {
    if (isLogoutDue()) pendingUrl = url;
    else openScreen(url);
  });
};

const openLink = (url: string) => {
  if (url === FEEDBACK_FORM) showFeedbackForm();
  else if (isMainMounted) openInSession(url);
  else pendingUrl = url;
};

/** Handles the links that open the app, including the one that started it. */
export const useDeepLinks = () =>
  useEffect(() => {
    getInitialUrl().then(
      (url) => url && openLink(url),
      () => {},
    );
    return onUrl(openLink);
  }, []);

/** Call in the signed-in screens: opens the link that arrived before the login, or in an expired session. */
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
