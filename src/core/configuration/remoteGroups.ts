import { RemoteConfValues as keys, type RemoteKey } from './remoteKeys';

/** Groups of remote keys that a screen can read. */
export enum ConfType {
  estimator,
  services,
  clientSerive,
  loyalty,
  insurance,
  home,
  general,
}

const sharedButtons = [
  keys.btn_apertura_sinistro_auto,
  keys.btn_apertura_sinistro_casa,
  keys.btn_apertura_sinistro_famiglia,
  keys.btn_assistenza_casa,
  keys.btn_carroattrezzi,
  keys.btn_prenotazione_prestazione,
  keys.btn_rimborso_salute,
  keys.btn_medvola,
];

export const groupKeys: Record<ConfType, RemoteKey[]> = {
  [ConfType.estimator]: [
    keys.autoEstimator,
    keys.homeEstimator,
    keys.previdenceEstimator,
    keys.familyEstimator,
    keys.travelEstimator,
    keys.healthEstimator,
    keys.lifeEstimator,
  ],
  [ConfType.services]: [keys.towTruck, keys.medicine, keys.refund, keys.btn_telemedicina, ...sharedButtons],
  [ConfType.clientSerive]: [keys.chat, keys.videocall],
  [ConfType.loyalty]: [keys.loyalty],
  [ConfType.insurance]: [
    keys.towTruck,
    keys.additionalPayment,
    keys.redemption,
    keys.planManagement,
    keys.other_requests,
    keys.sospension,
    keys.buttons,
    keys.renew,
    ...sharedButtons,
  ],
  [ConfType.home]: [keys.loyalty, keys.buttons, keys.refresh_button],
  [ConfType.general]: [keys.general, keys.update, keys.campagne, keys.autenticazione_due_fattori],
};
