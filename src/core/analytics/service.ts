import { logEvent } from '@/platform/thirdParty/analytics';
import { formattedString } from './interaction';

export enum ButtonType {
  activate,
  discovery,
}

const logHelp = (title: string, azione: string) =>
  logEvent('help', { servizio: formattedString(title), azione });

export const ServiceEvents = {
  onPressService: (title: string) => logHelp(title, 'click_box'),

  onPressServiceUnavailable: (title: string, buttonType: ButtonType) =>
    logHelp(title, buttonType === ButtonType.discovery ? 'scopri_di_piu' : 'attiva_il_servizio'),
};
