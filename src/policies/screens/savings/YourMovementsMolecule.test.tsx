import { fireEvent, render, screen } from '@testing-library/react';
import { mockNavigator } from '@/core/navigation/testing';
import { mockStore } from '@/core/testing';
import { YourMovementsMolecule } from './YourMovementsMolecule';

test.each([
  ['opens them once they are loaded', { loading: false, error: false }, 'YourMovements'],
  ['is disabled while they load', { loading: true, error: false }, 'Insurance'],
  ['is hidden if they failed to load', { loading: false, error: true }, 'Insurance'],
])('the bar of the movements %s', (_, movements, top) => {
  const { shown } = mockNavigator({ top: 'Insurance' });
  render(<YourMovementsMolecule />, {
    wrapper: mockStore({ insurances: { insurance: { movements } } }).wrapper,
  });
  const bar = screen.queryByRole('button', { name: 'I tuoi movimenti' });
  expect(bar === null).toBe(movements.error);
  if (bar) fireEvent.click(bar);
  expect(shown()).toBe(top);
});
