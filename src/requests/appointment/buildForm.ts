import type { AppointmentParams } from '@/core/navigation/routeParams';
import type { Briefing } from './briefing';
import { UserRequestInformation } from './options';

type Field = keyof Briefing;
type FormType = NonNullable<AppointmentParams['type']>;

/** Which of his policies or claims a customer asks about, where he asks about one. */
const subjects: Partial<Record<string, 'insurance' | 'accident'>> = {
  [UserRequestInformation.insurance]: 'insurance',
  [UserRequestInformation.accident]: 'accident',
};

const required: Record<FormType, Field[]> = {
  agency: ['day', 'time'],
  user: ['type', 'time', 'phoneNumber'],
};

/** The fields of the form, from the top. */
export const buildForm = (type: FormType, briefing: Briefing = {}): Field[] => {
  if (type === 'agency') return ['type', 'day', 'time'];
  const subject = subjects[briefing.type ?? ''];
  return ['type', ...(subject ? [subject] : []), 'time', 'phoneNumber', 'notes'];
};

export const getFormSubmitDisabledStatus = (type: FormType, briefing: Briefing = {}) =>
  required[type].some((field) => !briefing[field]);
