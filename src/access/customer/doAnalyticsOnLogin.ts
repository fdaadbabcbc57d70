import { Analytics } from '@/core/analytics/analytics';
import { encrypt } from '@/core/encryption/encrypt';
import type { UserModel } from '../models/user';

const MAX_ID_LENGTH = 15;

/** Analytics identifies the customer only by the encrypted beginning of the login name. */
export function* doAnalyticsOnLogin({ username = '', birthDate, target, gender }: UserModel) {
  try {
    const start = username.split('@')[0].slice(0, MAX_ID_LENGTH);
    const userId = start && (yield* encrypt(start));
    if (userId) return Analytics.user.setUserInfoOnLogin(userId, birthDate || '', target, gender ?? '');
  } catch {}
  Analytics.user.clearUserInfo();
}
