import { random } from '@/core/random';

/** Four digits that the customer finds again in the SMS. */
export const correlationNrSmsChallenge = () => String(1000 + Math.floor(random.next() * 9000));
