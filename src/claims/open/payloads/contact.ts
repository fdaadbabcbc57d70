import type { UserModel } from '@/access/models/user';

/**
 * Contact of the customer: email address, else mobile number, else the username, which is an email address.
 */
const createContactBuilder =
  (emailField: string, phoneField: string) =>
  ({ email, cellPhone, username }: UserModel): Record<string, string> => {
    if (email) return { [emailField]: email };
    if (cellPhone) return { [phoneField]: cellPhone };
    if (username) return { [emailField]: username };
    throw new Error('Error: both cellPhone and email are undefined. Required at least one of them');
  };

export const buildSezioneContattoScheme = createContactBuilder('riferimentoEMAIL', 'riferimentoSMS');
export const buildSezioneContattoEmployee = createContactBuilder('riferimento_EMAIL', 'riferimento_SMS');
