import { ApiPaths } from '@/core/backend/apiPaths';
import { startBackend } from '../../testing';

const IdPolizza = '905/300000419';
const order = { IdPolizza, Importo: '100.50', Iban: 'IT60X0542811101000000123456' };
const plan = { IdPolizza, Importo: '100', CodiceStato: 'A', Frazionamento: 'Annuale' };

test.each<[string, object, string | undefined]>([
  ['a withdrawal', order, undefined],
  ['a change of plan', plan, undefined],
  ['a withdrawal of more than there is', { ...order, Importo: '9000' }, 'supera il capitale'],
  ['a withdrawal to another account', { ...order, Iban: 'IT' }, 'non è quello'],
  ['an order with a comma', { ...order, Importo: '1,5' }, 'non è valido'],
  ['an order about another policy', { ...order, IdPolizza: '905/300000411' }, 'non ha un conto'],
  ['a plan without a state', { ...plan, CodiceStato: '' }, 'non può'],
])('the backend checks %s', async (_, params, reason) => {
  const backend = await startBackend('3');
  const token = await backend.signIn('oscar.fabbri@example.it');
  const response = await backend.post(
    ApiPaths.postManageInsurancePlan,
    { CodiceCliente: '30000041', ...params },
    token,
  );
  backend.close();
  expect(response).toEqual(
    reason ? { Success: false, DescrizioneErrore: expect.stringContaining(reason) } : { Success: true },
  );
});
