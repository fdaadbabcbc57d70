export interface WellnessState {
  loading: 'none' | 'generic' | 'checkingOnlinePoints';
  syncType: 'hidden' | 'shown';
  syncPhase: 'standby' | 'started' | 'successful' | 'failed';
  isEnabled: boolean;
  isAvailable: boolean;
  /** Points that the backend has stored. */
  syncedPoints?: number;
}

export const wellnessInitialState: WellnessState = {
  loading: 'none',
  syncType: 'shown',
  syncPhase: 'standby',
  isEnabled: false,
  isAvailable: false,
};
