import type { TextKey } from '@/core/texts/textKey';

interface Criterion {
  text: TextKey;
  isMet: (password: string) => boolean;
}

/** What a new password must have. The identity provider takes no euro sign. */
export const criteria: Criterion[] = [
  { text: 'auth.credentials_first_password_requirement', isMet: (password) => password.length >= 8 },
  { text: 'auth.credentials_second_password_requirement', isMet: (password) => /\d/.test(password) },
  { text: 'auth.credentials_third_password_requirement', isMet: (password) => /[A-Z]/.test(password) },
  {
    text: 'auth.credentials_fourth_password_requirement',
    isMet: (password) => /[^A-Za-z\d]/.test(password) && !password.includes('€'),
  },
];
