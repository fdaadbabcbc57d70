import { closedAnywhere, lastTutorialStep, learnStep, tutorialStep } from './kinds';

export const HomeTutorialHeaderStep = tutorialStep({
  title: 'tooltips.tooltip_home_tutorial_header_title',
  description: 'tooltips.tooltip_home_tutorial_header_description',
  overlay: { placement: 'bottom' },
});

export const HomeTutorialLoyaltyStep = tutorialStep({
  title: 'tooltips.tooltip_home_tutorial_loyalty_title',
  description: 'tooltips.tooltip_home_tutorial_loyalty_description',
  width: undefined,
  overlay: { placement: 'bottom' },
});

export const HomeTutorialMenuStep = tutorialStep({
  title: 'tooltips.tooltip_home_tutorial_menu_title',
  description: 'tooltips.tooltip_home_tutorial_menu_description',
});

export const HomeTutorialServicesStep = lastTutorialStep({
  title: 'tooltips.tooltip_home_tutorial_service_title',
  description: 'tooltips.tooltip_home_tutorial_service_description',
  width: 'full',
});

export const HomeAccidentOpenMenuStep = learnStep({
  title: 'tooltips.tooltip_home_accident_open_learn_menu_title',
  description: 'tooltips.tooltip_home_accident_open_learn_menu_description',
  content: closedAnywhere,
});

export const HomeAccidentOpenAccidentsStep = learnStep({
  title: 'tooltips.tooltip_home_accident_open_learn_accidents_title',
  description: 'tooltips.tooltip_home_accident_open_learn_accidents_description',
});
