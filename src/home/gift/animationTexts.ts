/** Description of the animation for screen readers, by the event that triggers it. */
export const animationTexts = {
  login: 'loyalties.loyalty_animation_login_description',
} as const;

export type LottieAnimationTrigger = keyof typeof animationTexts;
