import { clock } from '@/core/clock';
import type { RootState } from '@/core/state';
import { getInfoForQuotation } from '../selectors';
import type { ClientRecord } from './clientRecord';
import { UserModel } from './user';

const now = clock.now;

beforeEach(() => {
  clock.now = () => new Date(2026, 5, 15).getTime();
});

afterEach(() => {
  clock.now = now;
});

const since = (DataInizioValidita: string) => ({
  ConvenzioniAttive: [{ CodiceConvenzione: 'cw', DataInizioValidita, Polizza: '1' }],
});

test.each<[string, ClientRecord, object]>([
  [
    'a person',
    {
      Nome: 'Anna',
      CodiceUtente: '7',
      Datanascita: '1984-04-12T00:00:00',
      TipoToponimoStandard: 'Via',
      NometoponimoStandard: 'Verdi',
      NumeroCivicoStandard: '14',
      Cap: '20122',
      Provincia: 'MI',
    },
    {
      displayName: 'Anna',
      clientCode: '7',
      target: 'BASE',
      address: 'Via Verdi 14, 20122 (MI)',
      generalInformation: [
        { title: 'Nome:', description: 'Anna' },
        { title: 'Data di nascita:', description: '12-04-1984' },
        { title: 'Indirizzo di residenza:', description: 'Via Verdi 14, 20122 (MI)' },
      ],
    },
  ],
  [
    'a company at its legal seat',
    {
      DescTipoCliente: 'Società',
      RagioneSociale: 'Vitali S.r.l.',
      Nome: 'Aldo',
      Cap: '1',
      CapSedeLegale: '20126',
      Professione: 'Officina',
      CodiceFiscale: '01234560157',
    },
    {
      displayName: 'Vitali S.r.l.',
      gender: undefined,
      address: ', 20126 ()',
      generalInformation: [
        { title: 'Indirizzo:', description: '20126' },
        { title: 'Ragione sociale:', description: 'Vitali S.r.l.' },
      ],
      professionInformation: [{ title: 'Settore:', description: 'Officina' }],
    },
  ],
  [
    'a customer without most fields',
    { Nome: null, CodiceFiscale: null, Segmenti: null, ConvenzioniAttive: null } as unknown as ClientRecord,
    {
      name: undefined,
      displayName: '',
      address: ', ()',
      generalInformation: [],
      target: 'BASE',
      isWellnessEnabled: false,
    },
  ],
  [
    'a customer in a street without numbers',
    { NometoponimoStandard: 'Cascina Nuova' },
    {
      address: 'Cascina Nuova , ()',
      generalInformation: [{ title: 'Indirizzo di residenza:', description: 'Cascina Nuova' }],
    },
  ],
  ['a woman', { CodiceFiscale: 'BNCNNA84D52F205K' }, { gender: 'femmina' }],
  ['a man', { CodiceFiscale: 'FRRMRC79S03L781L' }, { gender: 'maschio' }],
  ['an employee', { CodiceAgenzia: '905' }, { isDefaultAgency: true }],
  [
    'a member with refunds',
    { Segmenti: ['BASE', 'RISTORNI'] },
    { isRefundPresent: true, target: 'BASE,RISTORNI' },
  ],
  [
    'a customer in the first year of wellness',
    since('2025-07-15'),
    { isWellnessEnabled: true, steps: 135000 },
  ],
  [
    'a customer in the second year of wellness',
    since('2025-05-15'),
    { isWellnessEnabled: true, steps: 180000 },
  ],
])('reads the record of %s', (_, record, expected) => {
  expect({ ...new UserModel(record) }).toMatchObject(expected);
});

test('quotation pages get the data of the customer', () => {
  const user = new UserModel({
    Nome: 'Anna',
    Cognome: 'Bianchi',
    CodiceCliente: '77',
    CodiceAgenzia: '120',
    CodiceUtenteLogin: 'anna@example.it',
  });
  expect(getInfoForQuotation({ auth: { user } } as RootState, 'auto')).toBe(
    `CODICECLIENTE=77&CODICEUTENTE=anna@example.it&AGENZIA=120&NOME=Anna&COGNOME=Bianchi&PROCESSO=AUTO&TIMESTAMP=${clock.now()}`,
  );
});
