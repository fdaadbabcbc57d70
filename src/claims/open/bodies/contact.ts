import type { UserModel } from '@/access/models/user';

/** Where the customer can be reached: the e-mail address, or else the mobile number. */
const contactAs =
  (emailField: string, phoneField: string) =>
  ({ email, cellPhone }: UserModel): Record<string, string> => {
    if (email) return { [emailField]: email };
    if (cellPhone) return { [phoneField]: cellPhone };
    throw new Error('Error: both cellPhone and email are undefined. Required at least one of them');
  };

export const buildSezioneContattoScheme = contactAs('riferimentoEMAIL', 'riferimentoSMS');
export const buildSezioneContattoEmployee = contactAs('riferimento_EMAIL', 'riferimento_SMS');
