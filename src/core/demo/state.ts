/** Recorded responses by endpoint path. Some paths hold one for each value of a parameter. */
export type MockData = Record<string, unknown>;

export interface MockState {
  /** While true, `fetchGen` resolves to recorded responses. */
  useMockData: boolean;
  /** True if password recovery or sign-up started the demo, not a login. */
  isRegFlow?: boolean;
  mockData?: MockData;
}

export const mockInitialState: MockState = { useMockData: false };
