import { SearchCriteriaHealth } from '@/services/map/models/filters';
import type { BookingState } from '../state';

/** Filter for facilities that suit this booking, without a place. */
export const getFacilityFilter = ({ flow, form }: Pick<BookingState, 'flow' | 'form'>) => {
  const [doctorName, doctorSurname = ''] = (form.examTypeInfo?.doctorFullName ?? '').trim().split(/\s+/);
  return {
    criteria: SearchCriteriaHealth.italy,
    nation: '',
    product: { type: flow?.policy.productLumoCode ?? '', name: flow?.policy.productName ?? '' },
    examName: form.isExtraRecovery ? form.examTypeInfo?.name : undefined,
    doctorName,
    doctorSurname,
    doctorSpecialization: '',
  };
};
