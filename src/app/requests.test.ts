import type { Store } from 'redux';
import { persistStore } from 'redux-persist';
import { REQUEST_CODE } from '@/core/kinds/requestCode';
import * as phone from '@/platform/files/files';
import { getInsuranceDetailLoadingAction } from '@/policies/model/actions';
import { getInsurances } from '@/policies/model/selectors/slice';
import { sendRequest, startSessionLoading, uploadFileLoading } from '@/requests/actions';
import { getFiles, getLocalRequestsStatusModel } from '@/requests/selectors';
import { getInsuranceRequestsStatus } from '@/requests/statuses/selectors';
import { areFilesReady } from '@/requests/uploads/files';
import { createTestStore } from './store/testing';

jest.mock('@/platform/files/files');

type App = Awaited<ReturnType<typeof createTestStore>>;

let app: App;
afterEach(() => app.close());

/** Signs in with the persisted state of the phone, and opens the home policy. */
const start = async (server?: App['server']) => {
  app = await createTestStore('1', server);
  const phoneStorage = persistStore(app as unknown as Store);
  await app.signIn('anna.bianchi@example.it');
  const isHome = ({ title }: { title?: string }) => title === 'Casa Protetta';
  const { id } = await app.until((state) => getInsurances(state).find(isHome));
  app.dispatch(getInsuranceDetailLoadingAction(id));
  const { number } = await app.until(({ insurances }) => insurances.insurance.detail.data);
  return { number, phoneStorage };
};

const isPending = () => app.until((state) => getInsuranceRequestsStatus(state)[REQUEST_CODE.otherRequest]);

test('a request with a photo reaches the agency, and is still pending after a restart', async () => {
  jest.mocked(phone.readBase64).mockResolvedValue('Zm90bw==');
  const { number, phoneStorage } = await start();

  const document = { name: 'foto.jpg', type: 'image/jpeg', size: 4, uri: 'foto' };
  app.dispatch(startSessionLoading('form'));
  app.dispatch(uploadFileLoading({ form: 'form', field: 'files', document }));
  await app.until((state) => areFilesReady(getFiles(state), 'files'));

  // The backend doesn't list the request yet, so only the phone knows about it.
  await app.injectFault('HomeInsurance', { body: { Success: true }, times: 9 });
  app.dispatch(sendRequest({ requestType: 'other_request', message: 'Una copia', insuranceNumber: number }));
  await isPending();
  expect(await app.messages()).toMatchObject([{ text: 'ALTRE_RICHIESTE: Una copia\nfoto.jpg' }]);
  await phoneStorage.flush();

  await start(app.server);
  await isPending();
  expect(getLocalRequestsStatusModel(app.getState())).toHaveLength(1);
});
