import { Analytics } from '@/core/analytics/analytics';
import { encrypt } from '@/core/encryption/encrypt';
import type { UserModel } from '../models/user';

const LONGEST_ID = 15;

/** Tells analytics who has signed in, by nothing but the encrypted beginning of the login name. */
export function* doAnalyticsOnLogin(user: UserModel) {
  const { username, birthDate, target, gender = '' } = user;
  if (!username || !birthDate) return;
  try {
    const userId = yield* encrypt(username.split('@')[0].slice(0, LONGEST_ID));
    if (userId) Analytics.user.setUserInfoOnLogin(userId, birthDate, target, gender);
  } catch {}
}
