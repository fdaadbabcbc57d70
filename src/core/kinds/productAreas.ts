/** Products that the estimator offers quotations for. */
export const ProductAreas = {
  HOME: 'Casa',
  AUTO: 'Auto',
  HEALTH: 'Salute',
  FAMILY: 'Famiglia',
  TRAVEL: 'Viaggi',
  PROVIDENCE: 'Previdenza',
  LIFE: 'Vita',
} as const;

export type ProductArea = (typeof ProductAreas)[keyof typeof ProductAreas];
