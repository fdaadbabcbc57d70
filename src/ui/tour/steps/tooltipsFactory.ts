import type { TooltipIds } from '../flows';
import type { BaseTooltip } from './baseTooltip';
import * as home from './home';
import * as insurance from './insurance';
import { step } from './kinds';

/** Fallback for a step without a definition. */
export const TestTooltip = step({
  title: 'tooltips.testTip',
  description: 'insurances.details',
  content: { buttonTitle: 'common.buttons.keep_going' },
});

const steps: Partial<Record<TooltipIds, new (isTablet: boolean) => BaseTooltip>> = {
  homeTutorialHeaderStep: home.HomeTutorialHeaderStep,
  homeTutorialLoyaltyStep: home.HomeTutorialLoyaltyStep,
  homeTutorialMenuStep: home.HomeTutorialMenuStep,
  homeTutorialServicesStep: home.HomeTutorialServicesStep,
  homeAccidentOpenMenuStep: home.HomeAccidentOpenMenuStep,
  homeAccidentOpenAccidentsStep: home.HomeAccidentOpenAccidentsStep,
  insuranceTutorialHeaderStep: insurance.InsuranceTutorialHeaderStep,
  insuranceTutorialCardStep: insurance.InsuranceTutorialCardStep,
  insuranceTutorialFooterStep: insurance.InsuranceTutorialFooterStep,
  insuranceCarLearnFooterStep: insurance.InsuranceCarLearnFooterStep,
  insuranceCarLearnButtonStep: insurance.InsuranceCarLearnButtonStep,
  insuranceHealthLearnFooterStep: insurance.InsuranceHealthLearnFooterStep,
  insuranceHealthLearnButtonStep: insurance.InsuranceHealthLearnButtonStep,
  insuranceHomeLearnFooterStep: insurance.InsuranceHomeLearnFooterStep,
  insuranceHomeLearnButtonStep: insurance.InsuranceHomeLearnButtonStep,
  insuranceIORPQuestionnaireAlertStep: insurance.InsuranceIORPQuestionnaireAlert,
};

export class TooltipsFactory {
  static createTooltip(id?: TooltipIds) {
    const Step = (id && steps[id]) ?? TestTooltip;
    return (isTablet: boolean) => new Step(isTablet);
  }
}
