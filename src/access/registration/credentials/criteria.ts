import type { TextKey } from '@/core/texts/textKey';

export interface Criterion {
  text: TextKey;
  isMet: (password: string) => boolean;
}

const hasSpecial = (password: string) => /[^A-Za-z\d]/.test(password);

const withSpecial = (isMet: Criterion['isMet']): Criterion[] => [
  { text: 'auth.credentials_first_password_requirement', isMet: (password) => password.length >= 8 },
  { text: 'auth.credentials_second_password_requirement', isMet: (password) => /\d/.test(password) },
  { text: 'auth.credentials_third_password_requirement', isMet: (password) => /[A-Z]/.test(password) },
  { text: 'auth.credentials_fourth_password_requirement', isMet },
];

/** What the password of a new account must have. A sign-up takes no euro sign. */
export const criteria = withSpecial((password) => hasSpecial(password) && !password.includes('€'));

/** What the password must have that takes the place of another. */
export const changedPasswordCriteria = withSpecial(hasSpecial);
