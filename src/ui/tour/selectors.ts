import type { RootState } from '@/core/state';
import { InsuranceTypes } from '@/core/kinds/insuranceTypes';
import type { TooltipFlow, TooltipWalkthroughFlows, TooltipWalkthroughFlowsGroups } from './flows';

export const getTooltipsIsRegisteredStatus = ({ tooltips }: RootState) => tooltips.isRegistered;

/** Includes a flow that is between two steps, so that no other one is shown meanwhile. */
const whenTooltipEnabled = ({ status, delaying }: TooltipFlow) =>
  status === 'enabled' || (status === 'disabled' && delaying);

const getHomeGroupTooltipWalkthrough = ({ tooltips: { home } }: RootState): TooltipFlow | undefined =>
  home.show
    ? home.flows.filter(whenTooltipEnabled).sort((one, other) => one.priority - other.priority)[0]
    : undefined;

/** Asks customers with a pension policy to fill in its questionnaire. Never stored. */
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

/** Flow shown for each type of policy, and the field that the policy must have for it. */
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

/** Flow that the screens of a group currently show. */
export const getTooltipWalkthroughFlowByGroup = (state: RootState, group: TooltipWalkthroughFlowsGroups) =>
  group === 'home' ? getHomeGroupTooltipWalkthrough(state) : getInsuranceGroupTooltipWalkthrough(state);
