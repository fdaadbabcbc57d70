import { RemoteConfValues } from '@/core/configuration/remoteKeys';
import { REQUEST_CODE } from '@/core/kinds/requestCode';
import type { TextKey } from '@/core/texts/textKey';
import type { InsuranceDetailModel } from '../detail/insuranceDetail';
import { CardType } from '../vocabulary/cardType';
import { openAccidentHomeProducts } from '../vocabulary/productCodes';
import { Sector } from '../vocabulary/sectors';
import * as labels from '../vocabulary/webLabels';
import type { InsuranceManagerButton } from './managerButton';

/** The main service of a kind of policy, shown as a button on its page. */
export interface MainServiceCTA extends Pick<
  InsuranceManagerButton,
  'type' | 'requestCode' | 'remoteConfiguration'
> {
  label: TextKey;
  icon: InsuranceManagerButton['activeImage'];
}

const additionalPayment: MainServiceCTA = {
  type: CardType.additionalPayment,
  icon: 'ic_versamento_aggiuntivo',
  label: 'insurances.additionalPayment',
  requestCode: REQUEST_CODE.additionPayment,
  remoteConfiguration: RemoteConfValues.additionalPayment,
};

const suspension: MainServiceCTA = {
  type: CardType.sospension,
  icon: 'ic_sospensione_riattivazione',
  label: 'insurances.insurance_detail_main_service_cta_suspension_label',
  requestCode: REQUEST_CODE.requestReactivationWarranty,
  remoteConfiguration: RemoteConfValues.sospension,
};

const booking: MainServiceCTA = {
  type: CardType.booking,
  icon: 'ic_prenota_medico',
  label: 'insurances.insurance_detail_main_service_cta_booking_label',
};

const openRequest: MainServiceCTA = {
  type: CardType.openRequest,
  icon: 'ic_edit_document',
  label: 'insurances.insurance_detail_main_service_cta_open_request_label',
};

const homeAssistance: MainServiceCTA = {
  type: CardType.homeAssistance,
  icon: 'ic_booking_home',
  label: 'insurances.home_accident_service_label',
};

const homeClaim: MainServiceCTA = {
  type: CardType.openAccident,
  icon: 'ic_sinistro_casa',
  label: 'openAccident.open_accident_home',
};

const carClaim: MainServiceCTA = {
  type: CardType.openAccident,
  icon: 'ic_sinistro_auto',
  label: 'openAccident.open_accident_car',
};

const towTruck: MainServiceCTA = {
  type: CardType.towTruck,
  icon: 'ic_rovix24',
  label: 'services.towTruck.find_tow_truck',
  remoteConfiguration: RemoteConfValues.towTruck,
};

const travelClaim: MainServiceCTA = {
  type: CardType.openAccident,
  icon: 'ic_sinistro_auto',
  label: 'openAccident.open_accident',
};

interface CTARule {
  /** Missing if the policy gets no main service. */
  offer?: MainServiceCTA;
  /** Missing in the last rule of a list, which is the default. */
  when?: (policy: InsuranceDetailModel) => boolean;
}

const mayBook = ({ hasBooking }: InsuranceDetailModel) => hasBooking;
const isOfLife = ({ sector }: InsuranceDetailModel) => sector === Sector.v;
const isInsuredOnly = ({ isArdeno }: InsuranceDetailModel) => isArdeno;

const savings: CTARule[] = [{ when: isInsuredOnly }, { offer: additionalPayment }];

const business: CTARule[] = [
  { offer: booking, when: mayBook },
  { when: isInsuredOnly },
  { offer: additionalPayment, when: isOfLife },
  { offer: suspension },
];

const rules: Record<string, CTARule[] | undefined> = {
  [labels.PER_LA_PREVIDENZA_COMPLEMENTARE]: [
    { when: ({ isPrevinet }) => isPrevinet },
    { offer: openRequest, when: ({ iorpProduct }) => !!iorpProduct },
    ...savings,
  ],
  [labels.PER_IL_RISPARMIO]: savings,
  [labels.PER_IL_RISPARMIO_E_L_INVESTIMENTO]: savings,
  [labels.PER_LA_PERSONA_E_LA_FAMIGLIA]: [
    { offer: booking, when: mayBook },
    { offer: additionalPayment, when: isOfLife },
    { offer: suspension },
  ],
  [labels.PER_L_IMPRESA]: business,
  [labels.PER_LA_PROFESSIONE]: business,
  [labels.PER_LA_CASA]: [
    { offer: homeAssistance, when: ({ hasHomeBooking }) => hasHomeBooking },
    {
      offer: homeClaim,
      when: ({ productCode = '' }) => openAccidentHomeProducts().includes(productCode),
    },
    { offer: suspension },
  ],
  [labels.PER_L_AUTO]: [{ offer: towTruck, when: ({ hasTowTruck }) => hasTowTruck }, { offer: carClaim }],
  [labels.PER_I_VIAGGI]: [{ offer: travelClaim }],
};

/** Finds the main service of a policy. Some policies have none. */
export const findMainServiceCTA = (detail: InsuranceDetailModel) =>
  (rules[detail.labelWebType] ?? business).find(({ when }) => !when || when(detail))?.offer;
