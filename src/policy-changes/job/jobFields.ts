import type { Localization } from '@/core/texts/localizationContext';
import type { FieldDescriptor } from '../form/fields';
import type { FormValueMap } from '../form/values';
import { jobsDetailsLabels, jobsLabels, needsJobDetail } from './jobs';

export type JobField = 'job' | 'jobDetail';

/** Fields for the customer's job, and its sector if the job needs one. */
export const getJobFields = (
  { job, jobDetail }: FormValueMap<JobField>,
  t: Localization['t'],
): FieldDescriptor<JobField, never>[] => [
  {
    fieldType: 'picker',
    id: 'job',
    title: t('wft.additional_payment_employee_job_label'),
    options: jobsLabels,
    isRequired: true,
  },
  {
    fieldType: 'picker',
    id: 'jobDetail',
    title: t('wft.additional_payment_employee_job_detail_label'),
    options: jobsDetailsLabels,
    value: jobDetail,
    isRequired: true,
    isHidden: !needsJobDetail(job),
  },
];

/** Clears the sector if the new job doesn't need one. */
export const clearUnneededJobDetail = <Values extends FormValueMap<JobField>>(next: Values): Values =>
  needsJobDetail(next.job) ? next : { ...next, jobDetail: '' };
