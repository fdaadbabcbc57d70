import type { doLogout, postRefreshTokenLoading } from '@/core/session';
import type * as agency from './agency';
import type * as campaigns from './campaigns';
import type * as customer from './customer';
import type * as device from './device';
import type * as login from './login';
import type * as professions from './professions';
import type * as profile from './profile';
import type * as secondFactor from './secondFactor';

type Made<Creators> = ReturnType<Extract<Creators[keyof Creators], (...args: never[]) => { type: string }>>;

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

type PayloadOf<Type> =
  Extract<AuthAction, { type: Type }> extends { payload: infer Payload } ? Payload : void;

/** What each action changes in a part of the state. */
export type Transitions<State> = {
  [Type in AuthAction['type']]?: (payload: PayloadOf<Type>, state: State) => Partial<State>;
};
