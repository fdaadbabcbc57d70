import type { UnknownAction } from 'redux';
import * as actions from './actions';
import type { IorpTicketModel } from './models/ticket';
import type { IorpTicketDetailModel } from './models/ticketDetail';
import { iorpReducer } from './reducer';
import { iorpInitialState } from './state';

const after = (...done: UnknownAction[]) => done.reduce(iorpReducer, iorpInitialState);

const policy = { insuranceNumber: '1', iorpProduct: '04R' };
const ticket = { id: 'T' } as IorpTicketModel;
const detail = { uploadedDocuments: [{ id: 'a' }, { id: 'b' }] } as IorpTicketDetailModel;
const open = (screen: string) => actions.getIorpTicketDetailLoadingAction(screen, ticket, policy);
const input = actions.setOpenRequestFormInputAction;

test.each<[string, UnknownAction[], object]>([
  [
    'a failed reload of tickets keeps the old ones, and does not end other loads',
    [
      actions.getIorpTicketsSuccessAction('1', [ticket]),
      actions.getIorpTicketsLoadingAction('2'),
      actions.getIorpTicketsErrorAction('1'),
    ],
    { tickets: { 1: { loading: false, error: true, data: [ticket] }, 2: { loading: true } } },
  ],
  [
    'a ticket is stored only for the screen that loads it',
    [open('new'), actions.getIorpTicketDetailSuccessAction('old', detail)],
    { ticketDetail: { loading: true, data: undefined } },
  ],
  [
    'an attachment is stored in its own document',
    [
      open('A'),
      actions.getIorpTicketDetailSuccessAction('A', detail),
      actions.getIorpTicketDetailAttachmentSuccessAction({ id: 'b', base64: 'Zg==' }),
    ],
    { ticketDetail: { data: { uploadedDocuments: [{ id: 'a' }, { id: 'b', base64: 'Zg==' }] } } },
  ],
  [
    'another typology resets the request',
    [
      actions.beginOpenRequestAction('A', policy),
      input({ key: 'typologyId', value: '1' }),
      input({ key: 'requestId', value: '11' }),
      input({ key: 'typologyId', value: '2' }),
    ],
    { openRequestForm: { policy, typologyId: '2', requestId: undefined } },
  ],
  [
    'the same typology keeps the request',
    [
      input({ key: 'typologyId', value: '1' }),
      input({ key: 'requestId', value: '11' }),
      input({ key: 'typologyId', value: '1' }),
    ],
    { openRequestForm: { requestId: '11' } },
  ],
  [
    'a closing screen resets its own state, but not that of the next screen',
    [
      actions.beginOpenRequestAction('old', policy),
      actions.beginOpenRequestAction('new', policy),
      actions.resetIorpStateAction('openRequestForm', 'old'),
      open('A'),
      actions.resetIorpStateAction('ticketDetail', 'A'),
    ],
    { openRequestForm: { screen: 'new' }, ticketDetail: { screen: undefined, loading: false } },
  ],
])('%s', (_, done, expected) => {
  const { ticketDetail, ...rest } = after(...done);
  expect({ ...rest, ticketDetail: { data: undefined, screen: undefined, ...ticketDetail } }).toMatchObject(
    expected,
  );
});
