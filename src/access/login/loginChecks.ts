import { jwtDecode } from 'jwt-decode';
import { isLusentaBuild } from '@/core/configuration/native';
import { settings } from '@/platform/settings';

/** Whether the identity provider knows this person as a customer of the running company. */
export const checkUserClaim = (idToken: string) => {
  const { cvnrole } = jwtDecode<{ cvnrole: string | string[] }>(idToken);
  return cvnrole.includes(isLusentaBuild() ? 'g_ostrevialsn_assicurati' : 'g_ostreviacvn_assicurati');
};

/** The app stores review the app with accounts of their own, which get no SMS. */
export const isReviewUser = (username: string) =>
  settings.reviewUsers.split(',').includes(username.toLowerCase());
