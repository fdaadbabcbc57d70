/*
 * Renders the contacts for company '3' and checks the links that the two boxes open.
 */
import { fireEvent, render, screen } from '@testing-library/react';
import { open } from '@/platform/lifecycle/links';
import { mockDevice } from '@/platform/testing';
import { ProfileEditEmail } from './ProfileEditEmail';

// Records the links instead of opening them.
jest.mock('@/platform/lifecycle/links', () => ({ open: jest.fn(async () => {}) }));

test('the contacts are the phone number of the running company and the e-mail of the customer service', () => {
  // Must precede the render, which already reads the phone number.
  mockDevice({ company: '3' });
  render(<ProfileEditEmail />);
  fireEvent.click(screen.getByRole('button', { name: '+39 800 000 003' }));
  fireEvent.click(screen.getByRole('button', { name: 'servizio.clienti@corvena.example' }));
  expect(jest.mocked(open).mock.calls).toEqual([
    ['tel:+39800000003'],
    ['mailto:servizio.clienti@corvena.example'],
  ]);
});
