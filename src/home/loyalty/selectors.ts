import type { RootState } from '@/core/state';

export const getCatalogPoints = ({ loyalties }: RootState) => loyalties.catalogPoints.data;
export const getInstantWin = ({ loyalties }: RootState) => loyalties.instantWin.data;
export const getSsoInfo = ({ loyalties }: RootState) => loyalties.ssoInfo.data;

export const getAdByCode = ({ loyalties: { adLoading, ads } }: RootState, code: string) =>
  adLoading ? undefined : ads.find((ad) => ad.code === code);
