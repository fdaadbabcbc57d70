import { RemoteConfValues } from '@/core/configuration/remoteKeys';
import { CardType } from '../vocabulary/cardType';
import type { InsuranceManagerButton } from './managerButton';
import type { PolicyContext } from './policyContext';
import { getSharedButtons } from './sharedButtons';

const getSospensionTitle = (suspensionDate?: string) => (suspensionDate ? 'Riattivazione' : 'Sospensione');

/** All buttons that policies can have: the shared ones, then those of a single kind of policy. */
export const getButtons = (policy: PolicyContext) => {
  const shared = getSharedButtons(policy.insuranceCash, policy.renew);
  const telemedicine = {
    title: policy.productName || 'Altri servizi',
    subtitle: 'Servizi e videoconsulti (se previsti)',
    activeImage: 'ic_contatta_medico',
  } as const;

  return {
    ...shared,

    planManagement: {
      title: 'Gestione piano',
      activeImage: 'ic_gestione_piano',
      type: CardType.planManagement,
      remoteConfiguration: RemoteConfValues.planManagement,
    },

    savingsRequests: {
      ...shared.other_requests,
      // Employees open a choice of forms, where a pending request locks only "Altro".
      requestCode: policy.isEmployeeAgency ? undefined : shared.other_requests.requestCode,
    },

    openRequest: { title: 'Nuova modifica', activeImage: 'ic_edit_document', type: CardType.openRequest },
    informationRequest: {
      title: 'Richiesta informazioni',
      activeImage: 'ic_chat',
      type: CardType.infoRequest,
    },
    complaint: { title: 'Reclamo', activeImage: 'ic_complaint', type: CardType.complaint },
    iorpQuotation: {
      title: 'Fai un\npreventivo',
      activeImage: 'ic_iorp_quotation',
      type: CardType.iorpQuotation,
    },
    previnet: { title: 'Area Previnet', activeImage: 'ic_consult_requests', type: CardType.previnetArea },

    accidents: {
      title: 'Apertura sinistri',
      activeImage: 'ic_archivio_sinsitri',
      type: CardType.openAccident,
    },
    medvolaV2Product: { ...telemedicine, type: CardType.medvolaV2Product },
    medvolaV2Guarantees: { ...telemedicine, type: CardType.medvolaV2Guarantees },

    homeAccidents: {
      title: 'Apertura sinistri',
      activeImage: 'ic_sinistro_casa',
      type: CardType.openAccident,
      remoteConfiguration: RemoteConfValues.btn_apertura_sinistro_casa,
    },
    homeAssistance: {
      title: 'Assistenza casa',
      subtitle: "Richiedi l'assistenza di un professionista",
      activeImage: 'ic_booking_home',
      active: policy.hasHomeBooking,
      type: CardType.homeAssistance,
      remoteConfiguration: RemoteConfValues.btn_assistenza_casa,
    },
    updateInsuranceHome: {
      title: 'Modifica polizza',
      activeImage: 'ic_insurance_with_edit',
      type: CardType.updateInsuranceHome,
    },
    cancellationHome: {
      title: 'Annulla Polizza',
      activeImage: 'ic_insurance_with_bin',
      type: CardType.cancellationHome,
    },

    carSospension: {
      ...shared.sospension,
      title: policy.isEmployeeAgency ? getSospensionTitle(policy.suspensionDate) : shared.sospension.title,
    },
    carAccidents: {
      title: 'Apertura sinistri',
      activeImage: 'ic_sinistro_auto',
      type: CardType.openAccident,
      remoteConfiguration: RemoteConfValues.btn_apertura_sinistro_auto,
    },
    towTruck: {
      title: 'Richiedi carroattrezzi',
      subtitle: 'Assistenza 24/7',
      activeImage: 'ic_carroattrezzo',
      inactiveImage: 'ic_carroattrezzo_inactive',
      active: policy.hasTowTruck,
      type: CardType.towTruck,
      remoteConfiguration: RemoteConfValues.btn_carroattrezzi,
    },
    plate: { title: 'Verifica targa', activeImage: 'ic_verifica_targa', type: CardType.verifyPlate },
    blackBox: { title: 'Scatola nera', activeImage: 'ic_scatola_nera', type: CardType.blackBox },
    updateInsurance: {
      title: 'Modifica polizza',
      activeImage: 'ic_insurance_with_edit',
      type: CardType.updateInsurance,
    },
    cancellation: {
      title: 'Annulla Polizza',
      activeImage: 'ic_insurance_with_bin',
      type: CardType.cancellation,
    },
  } satisfies Record<string, InsuranceManagerButton>;
};
