/*
 * Checks that pressing the retry button doesn't restart a customer request that is still running.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import { Provider } from 'react-redux';
import { respondAfter } from '@/core/backend/testing';
import { CustomerFallback } from './CustomerFallback';
import { customerResponses, startCustomerLoad } from './testing';

jest.useFakeTimers();

test.each(['GetCodiceClienteByCodiceUtenteLogin', 'GetClienteByCodiceCliente'] as const)(
  'on a very slow network, the response of %s arrives although the customer keeps pressing "Riprova"',
  async (path) => {
    const app = startCustomerLoad({ [path]: () => respondAfter(20_000, customerResponses[path]) });
    render(
      <Provider store={app}>
        <CustomerFallback />
      </Provider>,
    );
    for (let presses = 0; presses < 2; presses++) {
      // The presses come at 15 and 30 s, and the test ends at 40 s. A 20 s request restarted by
      // each press would answer only at 50 s, too late.
      await act(() => jest.advanceTimersByTimeAsync(15_000));
      fireEvent.click(screen.getByText('Riprova'));
    }
    await act(() => jest.advanceTimersByTimeAsync(10_000));
    expect(app.auth().user?.name).toBe('Anna');
  },
);
