import type { Made } from '@/core/createReducer';
import type { doLogout, postRefreshTokenLoading } from '@/core/session';
import type * as agency from './agency';
import type * as campaigns from './campaigns';
import type * as customer from './customer';
import type * as device from './device';
import type * as login from './login';
import type * as professions from './professions';
import type * as profile from './profile';
import type * as secondFactor from './secondFactor';

/** Every action that this feature's creators make. */
export type AuthAction =
  | Made<typeof agency>
  | Made<typeof campaigns>
  | Made<typeof customer>
  | Made<typeof device>
  | Made<typeof login>
  | Made<typeof professions>
  | Made<typeof profile>
  | Made<typeof secondFactor>
  | ReturnType<typeof doLogout | typeof postRefreshTokenLoading>;
