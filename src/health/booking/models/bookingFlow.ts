import type { InsuranceDetailModel } from '@/policies/model/detail/insuranceDetail';
import type { FlowPage } from '@/ui/flow/flowPages';

/** A hospital stay (`recovery`), or one of the two kinds of visits and exams. */
export const BookingFlowType = {
  extraRecovery: 'extraRecovery',
  extraRecoveryDayByDay: 'extraRecoveryDayByDay',
  recovery: 'recovery',
} as const;
export type BookingFlowType = keyof typeof BookingFlowType;

/** True for a hospital stay, false for visits and exams. */
export const isStay = ({ type }: { type: BookingFlowType }) => type === BookingFlowType.recovery;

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

const lastPages: BookingPages[] = [
  'examTypeInfoInput',
  'onsetOfPathologyPicker',
  'healthFacilityInputSelection',
  'bookingDetailsDataInput',
];

const inOrder = (...names: BookingPages[]) =>
  names.map((name, position): FlowPage<BookingPages> => ({ name, position }));

export const bookingFlows: Record<BookingFlowType, FlowPage<BookingPages>[]> = {
  extraRecovery: inOrder('flowConfirmCheck', 'insuredPicker', 'checkAlreadyBooked', ...lastPages),
  extraRecoveryDayByDay: inOrder('insuredPicker', 'checkAlreadyBooked', ...lastPages),
  recovery: inOrder('insuredPicker', 'flowConfirmCheck', ...lastPages),
};

/** Keeps the policy that the booking was started for, because another one may be opened meanwhile. */
export const initBookingFlow = (type: BookingFlowType, policy: InsuranceDetailModel) => ({
  type,
  policy,
  initialPage: bookingFlows[type][0],
  possiblePages: bookingFlows[type],
});

export type BookingFlow = ReturnType<typeof initBookingFlow>;
