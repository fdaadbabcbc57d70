import type { TextKey } from '@/core/texts/textKey';
import type { AccidentDetailModel } from '@/policies/model/claims/accidentDetail';

export const getDetailInfo = (detail: AccidentDetailModel) => {
  const { startDate, accidentNumber, cldCode, cldDescription } = detail;
  const rows: [label: TextKey, value?: string | false][] = [
    ['insurances.accident_detail_date', startDate],
    ['insurances.accident_detail_number', accidentNumber],
    ['insurances.accident_detail_cld', !!cldCode && !!cldDescription && `${cldCode} - ${cldDescription}`],
  ];
  return rows.flatMap(([label, value]) => (value ? [{ label, value }] : []));
};
