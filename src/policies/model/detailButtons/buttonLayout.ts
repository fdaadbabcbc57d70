import { isLusentaBuild } from '@/core/configuration/native';
import { openAccidentHealthProducts, openAccidentHomeProducts } from '../vocabulary/productCodes';
import { RequestRenew } from '../vocabulary/requestRenew';
import { Sector } from '../vocabulary/sectors';
import { mopedVehicleCode } from '../vocabulary/vehicleTypes';
import * as labels from '../vocabulary/webLabels';
import type { getButtons } from './buttons';
import type { PolicyContext } from './policyContext';

type Rule = (policy: PolicyContext) => boolean;

/** Adjacent buttons. Without `when`, every policy of this kind has them. */
export interface ButtonGroup {
  buttons: (keyof ReturnType<typeof getButtons>)[];
  when?: Rule;
}

interface ButtonLayout {
  principal: ButtonGroup[];
  secondary: ButtonGroup[];
  other: ButtonGroup[];
}

const hasRenewal: Rule = ({ renew }) => renew !== RequestRenew.none;
const isEmployee: Rule = ({ isEmployeeAgency }) => isEmployeeAgency;
const isNoEmployee: Rule = ({ isEmployeeAgency }) => !isEmployeeAgency;
const isHealthProduct: Rule = ({ productCode = '' }) => openAccidentHealthProducts().includes(productCode);
const isHomeProduct: Rule = ({ productCode = '' }) => openAccidentHomeProducts().includes(productCode);
const isPension: Rule = ({ isPrevinet, iorpProduct }) => !isPrevinet && !!iorpProduct;

/** Hides the buttons from customers who are insured, but aren't the policyholder. */
const unlessInsuredOnly = (offers: ButtonGroup[]) =>
  offers.map(({ buttons, when }) => ({
    buttons,
    when: (policy: PolicyContext) => !policy.isArdeno && (!when || when(policy)),
  }));

const bySector: ButtonGroup[] = [
  { buttons: ['additionalPayment', 'redemption'], when: ({ sector }) => sector === Sector.v },
  { buttons: ['renew'], when: (policy) => policy.sector !== Sector.v && hasRenewal(policy) },
  { buttons: ['sospension', 'other_requests'] },
];

const booking: ButtonGroup = { buttons: ['booking'], when: ({ hasBooking }) => hasBooking };
const healthRefund: ButtonGroup = { buttons: ['accidentHealth'], when: isHealthProduct };
const claimOrRefund: ButtonGroup[] = [
  healthRefund,
  { buttons: ['accidents'], when: (policy) => !isHealthProduct(policy) },
];

const help: ButtonGroup[] = [{ buttons: ['clientService', 'contactAgency'] }];
const helpAndHealth: ButtonGroup[] = [
  ...help,
  {
    buttons: ['curalis'],
    when: ({ isCuralisProduct, insuranceCuralis }) => isCuralisProduct && insuranceCuralis,
  },
];

const nearby: ButtonGroup[] = [{ buttons: ['geolocator'] }];

const cash: ButtonLayout = {
  principal: [{ buttons: ['additionalPayment', 'redemption', 'other_requests', 'planManagement'] }],
  secondary: help,
  other: nearby,
};

const savings: ButtonLayout = {
  principal: unlessInsuredOnly([
    { buttons: ['additionalPayment', 'redemption', 'savingsRequests'] },
    { buttons: ['consultRequests'], when: isEmployee },
  ]),
  secondary: helpAndHealth,
  other: nearby,
};

const business: ButtonLayout = {
  principal: unlessInsuredOnly(bySector),
  secondary: [booking, ...claimOrRefund, ...helpAndHealth],
  other: nearby,
};

const anyOther: ButtonLayout = {
  principal: unlessInsuredOnly(bySector),
  secondary: [booking, healthRefund, ...help],
  other: nearby,
};

const kinds: Record<string, ButtonLayout | undefined> = {
  [labels.PER_LA_PREVIDENZA_COMPLEMENTARE]: {
    principal: [
      { buttons: ['previnet'], when: ({ isPrevinet }) => isPrevinet },
      {
        buttons: ['additionalPayment', 'redemption', 'other_requests'],
        when: ({ isPrevinet, iorpProduct }) => !isPrevinet && !iorpProduct,
      },
      { buttons: ['openRequest'], when: isPension },
      { buttons: ['consultRequests'], when: (policy) => isPension(policy) && policy.isActive },
      { buttons: ['iorpQuotation'], when: (policy) => isPension(policy) && !isLusentaBuild() },
      { buttons: ['informationRequest', 'complaint'], when: isPension },
    ],
    secondary: helpAndHealth,
    other: nearby,
  },
  [labels.PER_IL_RISPARMIO]: savings,
  [labels.PER_IL_RISPARMIO_E_L_INVESTIMENTO]: savings,
  [labels.PER_LA_PERSONA_E_LA_FAMIGLIA]: {
    principal: bySector,
    secondary: [
      booking,
      ...claimOrRefund,
      {
        buttons: ['medvolaV2Product'],
        when: ({ hasMedvolaProduct, hasMedvolaGuarantees }) => hasMedvolaProduct && !hasMedvolaGuarantees,
      },
      { buttons: ['medvolaV2Guarantees'], when: ({ hasMedvolaGuarantees }) => hasMedvolaGuarantees },
      ...helpAndHealth,
    ],
    other: nearby,
  },
  [labels.PER_L_IMPRESA]: business,
  [labels.PER_LA_PROFESSIONE]: business,
  [labels.PER_LA_CASA]: {
    principal: [
      { buttons: ['renew'], when: hasRenewal },
      { buttons: ['sospension', 'other_requests'], when: isNoEmployee },
      { buttons: ['updateInsuranceHome', 'cancellationHome'], when: isEmployee },
    ],
    secondary: [
      { buttons: ['homeAssistance'] },
      { buttons: ['homeAccidents'], when: isHomeProduct },
      ...helpAndHealth,
    ],
    other: [{ buttons: ['connectAccidents'] }, ...nearby],
  },
  [labels.PER_L_AUTO]: {
    principal: [
      { buttons: ['renew'], when: hasRenewal },
      {
        buttons: ['carSospension'],
        when: ({ isEmployeeAgency, vehicleTypeCode }) =>
          !isEmployeeAgency || vehicleTypeCode !== mopedVehicleCode,
      },
      { buttons: ['other_requests'], when: isNoEmployee },
      { buttons: ['updateInsurance', 'cancellation'], when: isEmployee },
    ],
    secondary: [{ buttons: ['towTruck', 'carAccidents'] }, ...helpAndHealth],
    other: [
      { buttons: ['blackBox'], when: ({ blackBox }) => blackBox !== undefined },
      { buttons: ['connectAccidents', 'plate'] },
      ...nearby,
    ],
  },
  [labels.PER_I_VIAGGI]: {
    principal: [{ buttons: ['other_requests'] }],
    secondary: [{ buttons: ['accidents'] }, ...helpAndHealth],
    other: [{ buttons: ['connectAccidents'] }, ...nearby],
  },
};

export const getButtonLayout = ({ insuranceCash, labelWebType }: PolicyContext) =>
  insuranceCash ? cash : (kinds[labelWebType] ?? anyOther);
