import { fireEvent, render, screen } from '@testing-library/react';
import type { ComponentProps } from 'react';
import { RefreshInsuranceButton } from './RefreshInsuranceButton';

const REFRESH = 'Aggiorna i dati visualizzati';
const UNDER_WAY = 'Aggiornamento in corso...';

test.each<[string, Partial<ComponentProps<typeof RefreshInsuranceButton>>, string, number]>([
  ['can be pressed once the policy is loaded', {}, REFRESH, 1],
  ['is disabled while the policy loads', { loadingData: true }, REFRESH, 0],
  ['is disabled during a refresh', { loadingRefresh: true, onUpdateInsurance: true }, UNDER_WAY, 0],
  [
    'is disabled until everything is loaded after a refresh',
    { loadingData: true, hasAlreadyBeenPressed: true, onUpdateInsurance: true },
    UNDER_WAY,
    0,
  ],
])('the refresh button %s', (_, props, name, presses) => {
  const refresh = jest.fn();
  render(<RefreshInsuranceButton loadingData={false} onRefreshPress={refresh} {...props} />);
  fireEvent.click(screen.getByRole('button', { name }));
  expect(refresh).toHaveBeenCalledTimes(presses);
});
