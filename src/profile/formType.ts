/** What the customer asks to edit. */
export enum FormType {
  CONTACT = 'CONTACT',
  JOB = 'JOB',
  PERSONAL = 'PERSONAL',
}
