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

/** Password rules of a new account. The sign-up rejects the euro sign. */
export const criteria = withSpecial((password) => hasSpecial(password) && !password.includes('€'));

/** Password rules for changing an existing password. */
export const changedPasswordCriteria = withSpecial(hasSpecial);
