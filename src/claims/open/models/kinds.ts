import type { TextKey } from '@/core/texts/textKey';

/* The values are text keys: each choice is stored as the key of its label. */

/** Cover that a car claim falls under. */
export const CoverageType = {
  cristal: 'openAccident.coverage_type_cristal',
  kasko: 'openAccident.coverage_type_kasko',
  other: 'openAccident.other',
} as const;
export type CoverageType = (typeof CoverageType)[keyof typeof CoverageType];

export const CartoolType = {
  trustedCarShop: 'openAccident.choose_cartool_type_trust_title',
  myCarShop: 'openAccident.choose_cartool_type_mine_title',
  chooseLater: 'openAccident.choose_cartool_type_pick_later_on_title',
} as const;
export type CartoolType = (typeof CartoolType)[keyof typeof CartoolType];

export const HomeDamages = {
  things: 'openAccident.open_accident_home_damage_first_type_title',
  others: 'openAccident.open_accident_home_damage_second_type_title',
  theft: 'openAccident.open_accident_home_damage_third_type_title',
} as const;
export type HomeDamages = (typeof HomeDamages)[keyof typeof HomeDamages];

export const damageOptions: { title: HomeDamages; description: TextKey }[] = [
  {
    title: HomeDamages.things,
    description: 'openAccident.open_accident_home_damage_first_type_description',
  },
  {
    title: HomeDamages.others,
    description: 'openAccident.open_accident_home_damage_second_type_description',
  },
  {
    title: HomeDamages.theft,
    description: 'openAccident.open_accident_home_damage_third_type_description',
  },
];
