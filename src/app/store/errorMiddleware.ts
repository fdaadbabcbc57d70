import type { Middleware, UnknownAction } from 'redux';
import {
  EDIT_USER_PROFILE_ERROR,
  GET_BEHAVIOURS_ERROR,
  GET_BUSINESS_WORK_CONDITIONS_ERROR,
  GET_CAMPAIGNS_USER_ERROR,
  GET_WORK_CONDITIONS_ERROR,
} from '@/access/actionTypes';
import { isRetryError } from '@/access/loads/selectors';
import { isOpen } from '@/core/navigation/navigator';
import { type ScreenName, Screens } from '@/core/navigation/screens';
import type { RootState } from '@/core/state';
import { GET_NOTIFICATIONS_CONFIGS_ERROR } from '@/home/notifications/actionTypes';
import { showAlert } from '@/platform/window/alert';
import {
  GET_ACCIDENT_DETAIL_ERROR,
  GET_INSURANCE_DETAIL_LUSENTA_CHART_ERROR,
  GET_INSURANCE_DETAIL_REFRESH_ERROR,
  GET_INSURANCES_BUTTONS_ERROR,
  GET_INSURANCES_ERROR,
  GET_LUSENTA_CHART_NOT_FOUND_ERROR,
} from '@/policies/model/actionTypes';
import { itInsurances } from '@/policies/model/texts/insurances';
import { GET_AGENCY_HOURS_ERROR, REMOVE_FILE_ERROR, START_SESSION_ERROR } from '@/requests/actionTypes';
import { GET_SERVICES_ERROR } from '@/services/catalogue/actionTypes';
import { GET_AGENTS_ERROR, GET_HEALTH_PRODUCTS_ERROR } from '@/services/map/actionTypes';

const NO_PROFESSIONS = 'Non è stato possibile reperire le condizioni professionali';
const NOT_ALL_INFORMATION = 'Non è stato possibile reperire tutte le informazioni';

const errors: Record<string, string> = {
  [EDIT_USER_PROFILE_ERROR]: itInsurances.service_error,
  [START_SESSION_ERROR]: itInsurances.service_error,
};

const warnings: Record<string, string> = {
  [REMOVE_FILE_ERROR]:
    'Qualcosa è andato storto nella rimozione del file, controlla di essere connesso a internet',
  [GET_INSURANCE_DETAIL_LUSENTA_CHART_ERROR]: 'Non è stato possibile reperire le quotazioni',
  [GET_LUSENTA_CHART_NOT_FOUND_ERROR]: "Non ci sono valori per l'anno selezionato. Seleziona un altro anno.",
  [GET_WORK_CONDITIONS_ERROR]: NO_PROFESSIONS,
  [GET_BUSINESS_WORK_CONDITIONS_ERROR]: NO_PROFESSIONS,
  [GET_INSURANCES_BUTTONS_ERROR]: 'Non è stato possibile reperire tutte le informazioni delle tue polizze',
  [GET_SERVICES_ERROR]: 'Non è stato possibile reperire i servizi relativi allo scudo',
  [GET_NOTIFICATIONS_CONFIGS_ERROR]: 'Non è stato possibile reperire le tue notifiche',
  [GET_AGENTS_ERROR]: 'Non è stato possibile reperire le Agenzie',
  [GET_HEALTH_PRODUCTS_ERROR]: 'Non è stato possibile reperire i codici dei prodotti sanitari',
  [GET_AGENCY_HOURS_ERROR]: "Non è stato possibile reperire le disponibilità dell'Agenzia",
  [GET_INSURANCE_DETAIL_REFRESH_ERROR]: 'Non è stato possibile aggiornare la tua polizza',
  [GET_BEHAVIOURS_ERROR]: NOT_ALL_INFORMATION,
  [GET_CAMPAIGNS_USER_ERROR]: NOT_ALL_INFORMATION,
  [GET_ACCIDENT_DETAIL_ERROR]: NOT_ALL_INFORMATION,
};

/** These requests go on after their screen has closed. Their errors are shown only while it is open. */
const screens: Record<string, ScreenName | undefined> = {
  [GET_INSURANCE_DETAIL_LUSENTA_CHART_ERROR]: Screens.insurance,
  [GET_LUSENTA_CHART_NOT_FOUND_ERROR]: Screens.insurance,
};

const warningOf = ({ type, payload }: UnknownAction) => {
  const screen = screens[type];
  if (screen && !isOpen(screen)) return undefined;
  if (type !== GET_INSURANCES_ERROR) return warnings[type];
  return payload
    ? 'Non è stato possibile reperire le tue polizze'
    : 'Non è stato possibile reperire le tue polizze non in vigore';
};

/**
 * Shows an alert for failed requests whose error no screen shows. Retries in the background show no further
 * one.
 */
export const errorMiddleware: Middleware<object, RootState> = (store) => (next) => (action) => {
  const failure = action as UnknownAction;
  const warning = isRetryError(store.getState(), failure) ? undefined : warningOf(failure);
  if (warning) showAlert('Attenzione', warning);
  if (errors[failure.type]) showAlert('Errore', errors[failure.type]);
  return next(action);
};
