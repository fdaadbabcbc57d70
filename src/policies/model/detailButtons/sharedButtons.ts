import { RemoteConfValues } from '@/core/configuration/remoteKeys';
import { REQUEST_CODE } from '@/core/kinds/requestCode';
import { CardType } from '../vocabulary/cardType';
import { RequestRenew } from '../vocabulary/requestRenew';
import type { InsuranceManagerButton } from './managerButton';

const renewTitles = {
  [RequestRenew.none]: '',
  [RequestRenew.confirmed]: 'In attesa',
  [RequestRenew.notConfirmed]: 'Richiesta di rinnovo',
};

const getRenewButtonTitle = (renew = RequestRenew.none) => renewTitles[renew];

/** Buttons that several kinds of policy have. */
export const getSharedButtons = (insuranceCash = false, renew?: RequestRenew) =>
  ({
    renew: {
      title: getRenewButtonTitle(renew),
      activeImage: 'ic_rinnovo',
      active: renew === RequestRenew.notConfirmed,
      type: CardType.renew,
      remoteConfiguration: RemoteConfValues.renew,
    },
    connectAccidents: {
      title: 'Sinistri collegati',
      activeImage: 'ic_archivio_sinsitri',
      type: CardType.connectedAccidents,
    },
    accidentHealth: {
      title: 'Rimborso salute',
      activeImage: 'ic_sinistro_salute',
      type: CardType.accidentHealth,
      remoteConfiguration: RemoteConfValues.btn_rimborso_salute,
    },
    sospension: {
      title: 'Sospensione o riattivazione',
      activeImage: 'ic_sospensione_riattivazione',
      type: CardType.sospension,
      requestCode: REQUEST_CODE.requestReactivationWarranty,
      remoteConfiguration: RemoteConfValues.sospension,
    },
    other_requests: {
      title: 'Altre richieste',
      activeImage: 'ic_altre_richieste',
      type: CardType.otherRequest,
      requestCode: REQUEST_CODE.otherRequest,
      remoteConfiguration: RemoteConfValues.other_requests,
    },
    contactAgency: {
      title: 'Contatta la mia agenzia',
      activeImage: 'ic_chiama_agenzia',
      type: CardType.contactAgency,
    },
    clientService: {
      title: 'Servizio clienti',
      subtitle: 'Chatta, fai una videocall o chiamaci',
      activeImage: 'ic_servizio_clienti',
      type: CardType.clientService,
    },
    geolocator: {
      title: 'Cerca servizi',
      activeImage: 'ic_cerca_servizi',
      type: CardType.geolocator,
    },
    additionalPayment: {
      title: 'Versamento aggiuntivo',
      activeImage: 'ic_versamento_aggiuntivo',
      type: CardType.additionalPayment,
      requestCode: REQUEST_CODE.additionPayment,
      remoteConfiguration: RemoteConfValues.additionalPayment,
    },
    redemption: {
      title: insuranceCash ? 'Prelievo' : 'Riscatto',
      activeImage: 'ic_riscatto',
      type: CardType.redemption,
      requestCode: REQUEST_CODE.requestRedemption,
      remoteConfiguration: RemoteConfValues.redemption,
    },
    booking: {
      title: 'Prenotazione prestazione',
      activeImage: 'ic_prenota_medico',
      type: CardType.booking,
      remoteConfiguration: RemoteConfValues.btn_prenotazione_prestazione,
    },
    consultRequests: {
      title: 'Consulta le tue richieste',
      activeImage: 'ic_consult_requests',
      type: CardType.consultRequests,
    },
    curalis: {
      title: 'Curalis',
      subtitle: 'Il servizio per la tua salute',
      iconTitle: 'ic_curalis',
      activeImage: 'ic_telemedicina',
      type: CardType.curalis,
    },
  }) satisfies Record<string, InsuranceManagerButton>;
