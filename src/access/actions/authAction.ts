import type { ActionsOf } from '@/core/createReducer';
import type { doLogout, postRefreshTokenLoading } from '@/core/session';
import type * as agency from './agency';
import type * as campaigns from './campaigns';
import type * as customer from './customer';
import type * as device from './device';
import type * as login from './login';
import type * as mfa from './secondFactor';
import type * as professions from './professions';
import type * as profile from './profile';

export type AuthAction =
  | ActionsOf<typeof agency>
  | ActionsOf<typeof campaigns>
  | ActionsOf<typeof customer>
  | ActionsOf<typeof device>
  | ActionsOf<typeof login>
  | ActionsOf<typeof professions>
  | ActionsOf<typeof profile>
  | ActionsOf<typeof mfa>
  | ReturnType<typeof doLogout | typeof postRefreshTokenLoading>;
