export const BoxType = {
  PHONE: 'phone',
  ADDRESS: 'address',
  EMAIL: 'email',
  WEBSITE: 'website',
  PEC: 'pec',
  ADD: 'add',
} as const;

export type BoxType = (typeof BoxType)[keyof typeof BoxType];
