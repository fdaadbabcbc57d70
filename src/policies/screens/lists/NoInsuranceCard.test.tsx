import { fireEvent, render, screen } from '@testing-library/react';
import { openUrl } from '@/core/links/openUrl';
import { getInitialConfiguration } from '@/core/configuration/native';
import { NoInsuranceCard } from './NoInsuranceCard';

jest.mock('@/core/links/openUrl');

test.each([
  ['saves', 'risparmio'],
  ['complementary', 'per-la-previdenza'],
])('the empty tab "%s" opens the page %s of the company', (type, page) => {
  render(<NoInsuranceCard title="Nessuna polizza" type={type} />);
  fireEvent.click(screen.getByRole('button', { name: 'Scopri' }));
  expect(openUrl).toHaveBeenCalledWith(getInitialConfiguration().web_site + page);
});
