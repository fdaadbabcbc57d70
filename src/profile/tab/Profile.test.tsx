import { fireEvent, render, screen } from '@testing-library/react';
import type { ClientRecord } from '@/access/models/clientRecord';
import { UserModel } from '@/access/models/user';
import { REQUEST_CODE } from '@/core/kinds/requestCode';
import { mockNavigator } from '@/core/navigation/testing';
import { mockStore } from '@/core/testing';
import { Profile } from './Profile';

const show = (record?: ClientRecord, { load = false, pending = [] as REQUEST_CODE[] } = {}) => {
  const { screens } = mockNavigator({ top: 'Profile' });
  const { wrapper } = mockStore({
    auth: { user: record && new UserModel(record), load },
    request: { localRequestsStatus: [], syncRequestsStatus: pending.map((code) => ({ code })) },
  });
  render(<Profile />, { wrapper });
  return {
    /** Presses every button and returns the screens they opened. */
    pressAll: () => {
      screen.getAllByRole('button').forEach((button) => fireEvent.click(button));
      return screens.map(({ name }) => name);
    },
  };
};

test('a phone number with dots is not formatted as an amount', () => {
  show({ NumeroCellulare: '333.555.0101' });
  screen.getByText('333.555.0101');
});

const { editPersonalData } = REQUEST_CODE;

test.each<[string, Parameters<typeof show>, string[]]>([
  ['of a person', [{}], ['ProfileAccessData', 'Requests', 'ProfileEditCCE', 'ProfileEdit', 'ProfileEdit']],
  [
    'of a company whose change of data is pending',
    [{ DescTipoCliente: 'Persona giuridica' }, { pending: [editPersonalData] }],
    ['ProfileAccessData', 'ProfileEditCCE', 'ProfileEdit', 'ProfileEditGiuridicPerson'],
  ],
  ['that is reloading', [{}, { load: true }], ['ProfileAccessData', 'ProfileEditCCE']],
  ['that failed to load', [], ['Requests', 'ProfileEdit', 'ProfileEdit']],
])('the profile %s opens only the forms that are available', (_, profile, places) => {
  expect(show(...profile).pressAll()).toEqual(places);
});
