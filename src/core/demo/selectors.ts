import type { RootState } from '@/core/state';

export const getUseMockData = ({ mock }: RootState) => mock.useMockData;
export const getMockData = ({ mock }: RootState) => mock.mockData;
export const getIsRegFlow = ({ mock }: RootState) => mock.isRegFlow;
