/** What was already fetched for the policy screens, kept until logout. */
export interface CacheState {
  agencies: Record<string, object>;
  charts: Record<string, object>;
  insurances: Record<string, object>;
}

export const cacheInitialState: CacheState = { agencies: {}, charts: {}, insurances: {} };
