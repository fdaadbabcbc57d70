/** Recorded answers by endpoint path; some paths hold one answer for each value of a parameter. */
export type MockData = Record<string, unknown>;

export interface MockState {
  /** `fetchGen` answers from the recorded answers. */
  useMockData: boolean;
  /** Started by password recovery or sign-up, not by a login. */
  isRegFlow?: boolean;
  mockData?: MockData;
}

export const mockInitialState: MockState = { useMockData: false };
