import type { InsuranceButtonModel } from '../cards/insuranceButton';
import type { InsuranceDetailModel } from '../detail/insuranceDetail';
import { InsuranceManagerShape } from '../vocabulary/managerShape';
import { getButtons } from './buttons';
import { getButtonLayout, type ButtonGroup } from './buttonLayout';
import type { InsuranceManagerSection } from './managerButton';

interface OpenPolicy {
  detail: InsuranceDetailModel;
  button?: InsuranceButtonModel;
  isEmployeeAgency: boolean;
}

/** Services of a policy, in the three sections of its page. */
export const toSections = ({ detail, button, isEmployeeAgency }: OpenPolicy): InsuranceManagerSection[] => {
  const policy = { ...detail, renew: button?.renew, isEmployeeAgency };
  const buttons = getButtons(policy);
  const { principal, secondary, other } = getButtonLayout(policy);

  const section = (
    title: string,
    shape: InsuranceManagerShape,
    offers: ButtonGroup[],
  ): InsuranceManagerSection => {
    const offered = offers.filter(({ when }) => !when || when(policy));
    return {
      title,
      shape,
      columns: 3,
      data: [offered.flatMap((offer) => offer.buttons.map((name) => buttons[name]))],
    };
  };
  return [
    section('', InsuranceManagerShape.circular, principal),
    section('Assistenza', InsuranceManagerShape.square, secondary),
    section('Altri servizi', InsuranceManagerShape.squareSmall, other),
  ];
};
