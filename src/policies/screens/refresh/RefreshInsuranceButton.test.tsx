import { fireEvent, render, screen } from '@testing-library/react';
import type { ComponentProps } from 'react';
import { RefreshInsuranceButton } from './RefreshInsuranceButton';

const REFRESH = 'Aggiorna i dati visualizzati';
const UNDER_WAY = 'Aggiornamento in corso...';

test.each<[string, Partial<ComponentProps<typeof RefreshInsuranceButton>>, string, number]>([
  ['whose data are there', {}, REFRESH, 1],
  ['that is still loading', { loadingData: true }, REFRESH, 0],
  ['that is being refreshed', { loadingRefresh: true, onUpdateInsurance: true }, UNDER_WAY, 0],
  [
    'whose refresh is followed by other loads',
    { loadingData: true, hasAlreadyBeenPressed: true, onUpdateInsurance: true },
    UNDER_WAY,
    0,
  ],
])('the refresh of a policy %s', (_, props, name, presses) => {
  const refresh = jest.fn();
  render(<RefreshInsuranceButton loadingData={false} onRefreshPress={refresh} {...props} />);
  fireEvent.click(screen.getByRole('button', { name }));
  expect(refresh).toHaveBeenCalledTimes(presses);
});
