import type { UserModel } from '@/access/models/user';
import type { ButtonInfo } from '../cards/insuranceButton';

/** A pressed button, and whose it is. */
export interface Press {
  type: string;
  info: ButtonInfo['additionalInfo'];
  user: UserModel;
  /** The policy's. */
  key: string;
}
