import { random } from '@/core/random';

/** Four digits, shown in the app and in the SMS. */
export const correlationNrSmsChallenge = () => String(1000 + Math.floor(random.next() * 9000));
