import { fireEvent, render, screen } from '@testing-library/react';
import type { AgencyModel } from '@/access/models/agency';
import { openUrl } from '@/core/links/openUrl';
import { failed, idle, loading } from '@/core/loadState';
import { mockStore } from '@/core/testing';
import { getBlackBoxUrl } from '@/policies/model/detailButtons/blackBoxPage';
import { BlackBoxType } from '@/policies/model/vocabulary/blackBoxType';
import { BlackBoxCard } from './BlackBoxCard';

jest.mock('@/core/links/openUrl');

const loadedAgency = { ...idle, data: { agencyCode: '134' } as AgencyModel };

test.each([
  ['Octo', BlackBoxType.octo, loadedAgency, true],
  ['Viasat', BlackBoxType.viasat, loadedAgency, true],
  ['no black box', undefined, loadedAgency, false],
  ['an agency that is loading', BlackBoxType.octo, loading, false],
  ['an agency that failed to load', BlackBoxType.octo, failed, false],
])('the button for the app of the black box is shown with %s: %s', (_, blackBox, agency, isOpen) => {
  const detail = { data: { labelWebType: 'PER_L_AUTO', blackBox } };
  const { wrapper } = mockStore({ insurances: { insurance: { detail, agency } } });
  render(<BlackBoxCard />, { wrapper });
  screen.queryAllByRole('button').forEach((button) => fireEvent.click(button));
  expect(jest.mocked(openUrl).mock.calls).toEqual(isOpen ? [[getBlackBoxUrl(blackBox)]] : []);
  jest.mocked(openUrl).mockClear();
});
