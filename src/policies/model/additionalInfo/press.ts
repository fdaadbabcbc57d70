import type { UserModel } from '@/access/models/user';
import type { ButtonInfo } from '../cards/insuranceButton';

/** A pressed button with its policy and customer. */
export interface Press {
  type: string;
  info: ButtonInfo['additionalInfo'];
  user: UserModel;
  /** Policy key. */
  key: string;
}
