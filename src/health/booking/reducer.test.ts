import type { InsuranceDetailModel } from '@/policies/model/detail/insuranceDetail';
import * as actions from './actions';
import { initBookingFlow } from './models/bookingFlow';
import { bookingReducer } from './reducer';

type Action = Parameters<typeof bookingReducer>[1];

const stateAfter = (...made: Action[]) =>
  made.reduce(bookingReducer, bookingReducer(undefined, { type: '' }));

const visit = [
  actions.setBookingFlowAction(initBookingFlow('extraRecovery', { key: 'A' } as InsuranceDetailModel)),
  actions.getBookingAvailableExamsSuccessAction(['Tac']),
  actions.saveBookingFormBooleanInputAction({ key: 'isExtraRecovery', value: true }),
  actions.saveBookingFormStringInputAction({ key: 'selectedInsured', value: 'Anna' }),
  actions.saveBookingFormStringInputAction({ key: 'phoneNumber', value: '3331234567' }),
  actions.saveBookingFormExamTypeInfoInputAction({ key: 'doctorFullName', value: 'Ada Neri' }),
  actions.saveBookingFormExamTypeInfoInputAction({ key: 'name', value: 'Tac' }),
  actions.saveBookingFormDatePreferenceInputByKeyAction({ key: '2', value: { fullDate: '01/02/2026' } }),
];
const empty = { datePreferences: { '1': {}, '2': {}, '3': {} } };

test('an answer keeps the others, and a new answer about an existing booking keeps the customer', () => {
  expect(stateAfter(...visit).form).toMatchObject({
    examTypeInfo: { name: 'Tac', doctorFullName: 'Ada Neri' },
    datePreferences: { '1': {}, '2': { fullDate: '01/02/2026' }, '3': {} },
  });
  expect(stateAfter(...visit, actions.resetBookingFormDataAfterAlreadyBookedInputAction()).form).toEqual({
    ...empty,
    isExtraRecovery: true,
    selectedInsured: 'Anna',
    phoneNumber: '3331234567',
  });
});

test('resetting a booking clears only its form', () => {
  expect(stateAfter(...visit, actions.resetBookingFormDataAction())).toMatchObject({
    flow: { type: 'extraRecovery', policy: { key: 'A' } },
    form: empty,
    availableExams: ['Tac'],
  });
});
