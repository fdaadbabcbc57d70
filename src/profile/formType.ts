/** Part of the profile that the customer edits. */
export enum FormType {
  CONTACT = 'CONTACT',
  JOB = 'JOB',
  PERSONAL = 'PERSONAL',
}
