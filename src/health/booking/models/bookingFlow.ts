/** A hospital stay, or a visit or exam in one of its two forms. */
export const BookingFlowType = {
  extraRecovery: 'extraRecovery',
  extraRecoveryDayByDay: 'extraRecoveryDayByDay',
  recovery: 'recovery',
} as const;
export type BookingFlowType = keyof typeof BookingFlowType;

export const BookingPages = {
  flowConfirmCheck: 'flowConfirmCheck',
  insuredPicker: 'insuredPicker',
  checkAlreadyBooked: 'checkAlreadyBooked',
  examTypeInfoInput: 'examTypeInfoInput',
  onsetOfPathologyPicker: 'onsetOfPathologyPicker',
  healthFacilityInputSelection: 'healthFacilityInputSelection',
  bookingDetailsDataInput: 'bookingDetailsDataInput',
} as const;
export type BookingPages = keyof typeof BookingPages;
