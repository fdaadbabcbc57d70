import type { InsuranceDetailModel } from '@/policies/model/detail/insuranceDetail';
import type { FlowPage } from '@/ui/flow/flowPages';

/** A hospital stay, or a visit or exam in one of its two forms. */
export const BookingFlowType = {
  extraRecovery: 'extraRecovery',
  extraRecoveryDayByDay: 'extraRecoveryDayByDay',
  recovery: 'recovery',
} as const;
export type BookingFlowType = keyof typeof BookingFlowType;

/** In hospital. All others are visits and exams. */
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

/** A booking is for the policy on which it began, whichever is open by now. */
export const initBookingFlow = (type: BookingFlowType, policy: InsuranceDetailModel) => ({
  type,
  policy,
  initialPage: bookingFlows[type][0],
  possiblePages: bookingFlows[type],
});

export type BookingFlow = ReturnType<typeof initBookingFlow>;
