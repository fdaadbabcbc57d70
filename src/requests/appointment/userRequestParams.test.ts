import { UserModel } from '@/access/models/user';
import { mockDevice } from '@/platform/testing';
import { getUserRequestParams } from './userRequestParams';

const createUser = (DescTipoCliente: string) =>
  new UserModel({ DescTipoCliente, Nome: 'Anna', Cognome: 'Bianchi' });

test.each([
  ['Mattino (09:00 - 12:00)', 'Polizze', '102110000', '044'],
  ['Primo pomeriggio (12:00 - 15:00)', 'Sinistri', '102110001', '088'],
  ['Tardo pomeriggio (15:00 - 18:00)', 'Area Riservata', '102110002', '131'],
])('the call centre gets its own codes for "%s" and "%s"', (time, type, disponibilita, esigenza) => {
  const params = getUserRequestParams(createUser('Persona fisica'), { time, type });
  expect(params).toMatchObject({ disponibilita, esigenza, numeroPolizza: '', nomeChiamante: 'Anna' });
});

test('a company has no first name', () => {
  expect(getUserRequestParams(createUser('Società'), {}).nomeChiamante).toBeUndefined();
});

test.each([
  ['Corvena', '1', '0001', 'TESSAVO'],
  ['Lusenta', '3', '0003', 'OSTRELA'],
] as const)(
  'the call centre knows from which company a request is: %s',
  (_, company, committente, fascio) => {
    mockDevice({ company });
    expect(getUserRequestParams(createUser('Società'), {})).toMatchObject({ committente, fascio });
  },
);
