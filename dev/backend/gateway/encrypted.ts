import { decrypt, encrypt } from '../cipher';
import { refuse } from '../refusal';
import type { Call } from './endpoint';

export const decryptParam = (text: string): string => {
  try {
    return decrypt(text);
  } catch {
    return refuse(400, 'Dati non decifrabili.');
  }
};

/** The question of the calls that carry it encrypted in `Data`; their answers travel the same way. */
export const readQuestion = ({ params }: Call): Record<string, string | undefined> =>
  JSON.parse(decryptParam(params.Data));

export const encryptAnswer = (answer: unknown) => ({ Data: encrypt(JSON.stringify(answer)) });
