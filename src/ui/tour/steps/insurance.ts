import { getView } from '@/ui/theme';
import { closedAnywhere, lastTutorialStep, learnStep, tutorialStep } from './kinds';

export const InsuranceTutorialHeaderStep = tutorialStep({
  title: 'tooltips.tooltip_insurance_tutorial_header_title',
  description: 'tooltips.tooltip_insurance_tutorial_header_description',
  overlay: { placement: 'bottom' },
});

export const InsuranceTutorialCardStep = tutorialStep({
  title: 'tooltips.tooltip_insurance_tutorial_card_title',
  description: 'tooltips.tooltip_insurance_tutorial_card_description',
});

export const InsuranceTutorialFooterStep = lastTutorialStep({
  title: 'tooltips.tooltip_insurance_tutorial_footer_title',
  description: 'tooltips.tooltip_insurance_tutorial_footer_description',
});

export const InsuranceCarLearnFooterStep = learnStep({
  title: 'tooltips.tooltip_insurance_car_learn_footer_title',
  description: 'tooltips.tooltip_insurance_car_learn_footer_description',
});

export const InsuranceCarLearnButtonStep = learnStep({
  title: 'tooltips.tooltip_insurance_car_learn_button_title',
  description: 'tooltips.tooltip_insurance_car_learn_button_description',
});

export const InsuranceHealthLearnFooterStep = learnStep({
  title: 'tooltips.tooltip_insurance_health_learn_footer_title',
  description: 'tooltips.tooltip_insurance_health_learn_footer_description',
});

export const InsuranceHealthLearnButtonStep = learnStep({
  title: 'tooltips.tooltip_insurance_health_learn_button_title',
  description: 'tooltips.tooltip_insurance_health_learn_button_description',
});

export const InsuranceHomeLearnFooterStep = learnStep({
  title: 'tooltips.tooltip_insurance_home_learn_footer_title',
  description: 'tooltips.tooltip_insurance_home_learn_footer_description',
});

export const InsuranceHomeLearnButtonStep = learnStep({
  title: 'tooltips.tooltip_insurance_home_learn_button_title',
  description: 'tooltips.tooltip_insurance_home_learn_button_description',
});

export const InsuranceIORPQuestionnaireAlert = learnStep({
  title: 'tooltips.tooltip_insurance_iorp_questionnaire_alert_title',
  content: closedAnywhere,
  overlay: { displayInsets: { top: getView().spacingHigh, right: 16, bottom: 0, left: 16 } },
});
