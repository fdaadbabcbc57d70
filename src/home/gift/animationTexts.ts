/** What an animation is about, by what sets it off. */
export const animationTexts = {
  login: 'loyalties.loyalty_animation_login_description',
} as const;

export type LottieAnimationTrigger = keyof typeof animationTexts;
