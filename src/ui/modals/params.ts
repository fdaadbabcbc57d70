import type { AccidentType } from '@/core/kinds/accidentType';

export const SuccessModalTypes = {
  default: 'default',
  openAccident: 'openAccident',
  complaintInfo: 'complaintInfo',
  resetUsername: 'resetUsername',
} as const;

export interface LoadingModalParams {
  title?: string;
}

export interface ErrorModalParams {
  title?: string;
  description?: string;
  onAcknowledgePress?: () => void;
  doLogoutOnClick?: boolean;
  agencyButton?: boolean;
}

export interface SuccessModalParams {
  title?: string;
  description?: string;
  action?: () => void;
  modalProps?: {
    type?: keyof typeof SuccessModalTypes;
    userName?: string;
    email?: string;
    accidentType?: AccidentType;
    biggerDescription?: boolean;
    feedbackEnabled?: boolean;
  };
}
