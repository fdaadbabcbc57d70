import { act, fireEvent, render, screen } from '@testing-library/react';
import { rootReducer } from '@/app/store/rootReducer';
import { holdState } from '@/core/testing';
import { HomeScreen } from './HomeScreen';

const show = (auth: object) => {
  const state = rootReducer(undefined, { type: '' });
  const { actions, wrapper } = holdState({ ...state, auth: { ...state.auth, load: false, ...auth } });
  render(<HomeScreen />, { wrapper });
  return actions;
};

test.each([
  ['Anna', 'Ciao Anna'],
  ['x'.repeat(24), `Ciao ${'x'.repeat(24)}`],
  ['x'.repeat(25), 'Ciao'],
])('greets %s with "%s"', (displayName, greeting) => {
  show({ user: { displayName } });
  expect(screen.getAllByRole('heading')[0].textContent?.trim()).toBe(greeting);
});

test("a customer's record that failed to load can be asked for again, or the app left", () => {
  const actions = show({ error: true });
  act(() => ['Riprova', 'Esci'].forEach((name) => fireEvent.click(screen.getByRole('button', { name }))));
  expect(actions.map(({ type }) => type)).toEqual(['GET_USER_BY_CODE_USER_LOADING', 'DO_LOGOUT_SUCCESS']);
});
