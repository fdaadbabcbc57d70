import { getByRole } from '@testing-library/dom';
import type { MiddlewareAPI } from 'redux';
import type { LoadsState } from '@/access/loads/reducer';
import { mockNavigator } from '@/core/navigation/testing';
import { errorMiddleware } from './errorMiddleware';

const handle = (action: { type: string; payload?: unknown }, loads: LoadsState = {}) => {
  const store = { getState: () => ({ auth: { loads } }) } as MiddlewareAPI;
  document.body.replaceChildren();
  const next = jest.fn(() => 'applied');
  expect(errorMiddleware(store)(next)(action)).toBe('applied');
  expect(next).toHaveBeenCalledWith(action);
};

test.each([
  [{ type: 'START_SESSION_ERROR' }, /^Errore. Si è verificato un errore/],
  [{ type: 'GET_INSURANCES_ERROR', payload: true }, /^Attenzione. .* le tue polizze$/],
  [{ type: 'GET_INSURANCES_ERROR', payload: false }, /^Attenzione. .* le tue polizze non in vigore$/],
  [{ type: 'GET_CAMPAIGNS_USER_ERROR' }, /^Attenzione. .* tutte le informazioni$/],
  [{ type: 'GET_ACCIDENT_DETAIL_ERROR' }, /^Attenzione. .* tutte le informazioni$/],
])('shows an alert for %j and passes the action on', (action, name) => {
  handle(action);
  getByRole(document.body, 'alertdialog', { name });
});

test('passes other errors on without an alert', () => {
  handle({ type: 'GET_INSURANCE_DETAIL_ERROR' });
  expect(document.querySelector('dialog')).toBeNull();
});

test('shows no alert if a retry fails', () => {
  const campaigns = {
    action: { type: 'GET_CAMPAIGNS_USER_LOADING' },
    sentAt: 0,
    maxWait: 0,
    isPending: true,
  };
  handle({ type: 'GET_CAMPAIGNS_USER_ERROR' }, { campaigns: { ...campaigns, hasFailedBefore: true } });
  expect(document.querySelector('dialog')).toBeNull();
});

test.each([
  ['Insurance', 1],
  ['Home', 0],
])('while %s is open, a failed chart shows %i alerts', (top, alerts) => {
  mockNavigator({ top });
  handle({ type: 'GET_INSURANCE_DETAIL_LUSENTA_CHART_ERROR' });
  expect(document.querySelectorAll('dialog')).toHaveLength(alerts);
});
