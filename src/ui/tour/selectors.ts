import type { RootState } from '@/core/state';
import { InsuranceTypes } from '@/core/kinds/insuranceTypes';
import type { TooltipFlow, TooltipWalkthroughFlows, TooltipWalkthroughFlowsGroups } from './flows';

export const getTooltipsIsRegisteredStatus = ({ tooltips }: RootState) => tooltips.isRegistered;

/** A flow in the pause of an advance still counts, so that no other one is shown meanwhile. */
const whenTooltipEnabled = ({ status, delaying }: TooltipFlow) =>
  status === 'enabled' || (status === 'disabled' && delaying);

const getHomeGroupTooltipWalkthrough = ({ tooltips: { home } }: RootState): TooltipFlow | undefined =>
  home.show
    ? home.flows.filter(whenTooltipEnabled).sort((one, other) => one.priority - other.priority)[0]
    : undefined;

/** Asks the customer of a pension policy to fill in its questionnaire. It is never stored. */
const iorpAlertFlow: TooltipFlow = {
  group: 'insurance',
  type: 'insuranceIORPQuestionnaireAlert',
  status: 'enabled',
  steps: ['insuranceIORPQuestionnaireAlertStep'],
  currentStep: 'insuranceIORPQuestionnaireAlertStep',
  conditionalMet: true,
  priority: 2,
  delaying: false,
  mandatory: false,
  showChance: 100,
};

type Policy = NonNullable<RootState['insurances']['insurance']['detail']['data']>;

type Offer = [flow: TooltipWalkthroughFlows, onlyWith: keyof Policy];

/** What each kind of policy points at, and what the policy must have for it. */
const offers: Partial<Record<InsuranceTypes, Offer>> = {
  [InsuranceTypes.auto]: ['insuranceCarLearn', 'hasTowTruck'],
  [InsuranceTypes.travel]: ['insuranceCarLearn', 'hasTowTruck'],
  [InsuranceTypes.home]: ['insuranceHomeLearn', 'hasHomeBooking'],
  [InsuranceTypes.family]: ['insuranceHealthLearn', 'hasBooking'],
  [InsuranceTypes.saves]: ['insuranceIORPQuestionnaireAlert', 'iorpProduct'],
  [InsuranceTypes.saveLife]: ['insuranceIORPQuestionnaireAlert', 'iorpProduct'],
};

const onlyTooltipRelatedToInsurance = ({ type }: TooltipFlow, insurance: Policy) => {
  const [offered, onlyWith] = offers[insurance.type] ?? [];
  return type === offered && !!onlyWith && !!insurance[onlyWith];
};

const getInsuranceGroupTooltipWalkthrough = ({
  tooltips,
  insurances,
}: RootState): TooltipFlow | undefined => {
  const insurance = insurances.insurance.detail.data;
  if (!insurance) return undefined;

  const alert = tooltips.iorpAlerts[insurance.number] === 'toShow' ? iorpAlertFlow : undefined;
  if (!tooltips.insurance.show) return alert;

  const counted = tooltips.insurance.flows.filter(whenTooltipEnabled);
  return (
    counted.find(({ type }) => type === 'insuranceTutorial') ??
    [...counted, ...(alert ? [alert] : [])].find((flow) => onlyTooltipRelatedToInsurance(flow, insurance))
  );
};

/** The flow that the screens of a group show now. */
export const getTooltipWalkthroughFlowByGroup = (state: RootState, group: TooltipWalkthroughFlowsGroups) =>
  group === 'home' ? getHomeGroupTooltipWalkthrough(state) : getInsuranceGroupTooltipWalkthrough(state);
