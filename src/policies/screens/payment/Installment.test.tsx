import { act, fireEvent, render, screen } from '@testing-library/react';
import { Provider } from 'react-redux';
import { UserModel } from '@/access/models/user';
import { settle } from '@/core/workers/testing';
import * as actions from '@/policies/model/actions';
import { agency } from '@/policies/model/openPolicy/testing';
import { forgetAttempts } from '@/policies/model/renewal/attempts';
import { runPolicies } from '@/policies/model/testing';
import { info } from '@/policies/model/vocabulary/testing';
import { Installment } from './Installment';

jest.useFakeTimers();
afterEach(forgetAttempts);

const SEND = 'Invia email di riepilogo';

const button = {
  ChiavePolizza: 'A',
  Tipo: 'BTT_PAGA_RATA',
  ...info({ importoTotaleTitolo: '80,50', agenziaPolizza: '120' }),
};

test.each([
  ['was refused can be sent again', false],
  ['was accepted is not sent once more', true],
])('an instalment that %s after the policies were loaded anew', async (_, OperationResult) => {
  const store = runPolicies(
    {
      GetListaPolizze: { data: [{ ChiavePolizza: 'A' }] },
      'GetBottoniByPolizze/v1.0': { data: { GetBottoniByPolizzeResult: [button] } },
      GetAgenziaByCodiceCRM: { data: agency },
      SendCustomEmailNotification: { data: { OperationResult } },
    },
    { user: new UserModel({ Nome: 'Anna' }).with({ knmnv: [] }) },
  );
  const reload = () =>
    act(async () => {
      store.dispatch(actions.getInsurancesLoadingAction());
      await settle();
    });
  await reload();
  render(
    <Provider store={store as never}>
      <Installment route={{ key: 'route', params: { insuranceKey: 'A' } }} />
    </Provider>,
  );
  await act(settle);
  fireEvent.click(screen.getByText(SEND));
  await act(settle);
  await reload();
  expect(screen.queryByText(SEND) === null).toBe(OperationResult);
});
