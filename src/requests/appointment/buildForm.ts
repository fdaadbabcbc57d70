import type { AppointmentParams } from '@/core/navigation/routeParams';
import type { Briefing } from './briefing';
import { UserRequestInformation } from './options';

type Field = keyof Briefing;
type FormType = NonNullable<AppointmentParams['type']>;

/** Topics that need a certain policy or claim. */
const subjects: Partial<Record<string, 'insurance' | 'accident'>> = {
  [UserRequestInformation.insurance]: 'insurance',
  [UserRequestInformation.accident]: 'accident',
};

const required: Record<FormType, Field[]> = {
  agency: ['day', 'time'],
  user: ['type', 'time', 'phoneNumber'],
};

/** Fields of the form, from top to bottom. */
export const buildForm = (type: FormType, briefing: Briefing = {}): Field[] => {
  if (type === 'agency') return ['type', 'day', 'time'];
  const subject = subjects[briefing.type ?? ''];
  return ['type', ...(subject ? [subject] : []), 'time', 'phoneNumber', 'notes'];
};

export const getFormSubmitDisabledStatus = (type: FormType, briefing: Briefing = {}) =>
  required[type].some((field) => !briefing[field]);
