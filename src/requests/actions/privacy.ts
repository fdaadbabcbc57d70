import { ADD_PRIVACY_FLAGS, EDIT_PRIVACY_FLAGS, REMOVE_PRIVACY_FLAGS } from '../actionTypes';
import type { PrivacyFlag, PrivacyFlags } from '@/access/models/privacyFlags';

export const addPrivacyFlags = (flags: PrivacyFlags) =>
  ({ type: ADD_PRIVACY_FLAGS, payload: flags }) as const;

export const editPrivacyFlags = (flag: PrivacyFlag, value: string) =>
  ({ type: EDIT_PRIVACY_FLAGS, payload: { [flag]: value } as PrivacyFlags }) as const;

export const removePrivacyFlags = () => ({ type: REMOVE_PRIVACY_FLAGS }) as const;
