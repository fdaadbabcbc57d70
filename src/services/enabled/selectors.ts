import type { RootState } from '@/core/state';

/** Whether telemedicine is enabled for the customer. */
export const getMedicineService = ({ services }: RootState) => services.model?.medicine ?? false;
