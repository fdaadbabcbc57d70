import { jwtDecode } from 'jwt-decode';
import { isLusentaBuild } from '@/core/configuration/native';
import { settings } from '@/platform/settings';

/** Whether the identity provider lists this user as a customer of the running company. */
export const checkUserClaim = (idToken: string) => {
  const { cvnrole } = jwtDecode<{ cvnrole: string | string[] }>(idToken);
  return cvnrole.includes(isLusentaBuild() ? 'g_ostrevialsn_assicurati' : 'g_ostreviacvn_assicurati');
};

/** Accounts for the reviewers of the app stores, who can't receive an SMS. */
export const isReviewUser = (username: string) =>
  settings.reviewUsers.split(',').includes(username.toLowerCase());
