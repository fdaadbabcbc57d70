import { InsuranceGuaranteeModel, type GuaranteeRecord } from './insuranceGuarantee';

const motor = (...Garanzie: GuaranteeRecord[]) => ({ CodiceRamo: '0', Garanzie });
const other = (DescRamo: string, ...Garanzie: GuaranteeRecord[]) => ({
  CodiceRamo: '10',
  DescRamo,
  Garanzie,
});

test('a motor branch has the data of its first guarantee', () => {
  const theft = { Codice: 'F1', Descrizione: 'INCENDIO E FURTO', Scoperti: 10, ValAss: '15000', Tipo: '' };
  expect(new InsuranceGuaranteeModel(motor(theft, { Descrizione: 'Kasko' }), 'GA123BC')).toEqual({
    name: 'Incendio e furto',
    icon: 'ic_garanzia_furto',
    code: 'F1',
    plate: 'GA123BC',
    info: {
      values: [
        { label: 'Scoperto', value: '10 %' },
        { label: 'Valore assicurato', value: '15.000 €' },
      ],
    },
  });
});

test.each([
  [motor({ Descrizione: 'Guasti accidentali e kasko' }), 'ic_garanzia_kasko'],
  [motor({ Descrizione: 'Mini kasko' }), 'ic_garanzia_collisione'],
  [motor({ Descrizione: 'Bonus' }), 'ic_garanzia_generica'],
  [other('FURTO E DANNI'), 'ic_garanzia_danni_beni'],
])('%#: shows %j as %s', (branch, icon) => {
  expect(new InsuranceGuaranteeModel(branch, '').icon).toBe(icon);
});

const limits = [
  { Descrizione: 'PER PERSONA', ValoreNumerico: 1500000 },
  { Descrizione: 'PER DANNO', ValoreStringa: 'Illimitato', ValoreNumerico: 1 },
];
const limitRows = [
  { label: 'Per persona', value: '1.500.000 €' },
  { label: 'Per danno', value: 'Illimitato' },
];

test.each([
  [motor({ Codice: '1', Descrizione: 'Tutela' }), undefined],
  [
    motor({ Descrizione: 'Rca', Franchige: [], Massimali: limits }),
    [{ label: 'Massimali', value: limitRows }],
  ],
  [
    motor({ Descrizione: 'Rca', ValAss: '€ 1.500,50' }),
    [{ label: 'Valore assicurato', value: '€ 1.500,50' }],
  ],
  [motor({ Descrizione: 'Rca', ValAss: '1500.5' }), [{ label: 'Valore assicurato', value: '1.500,5 €' }]],
  [motor({ Descrizione: 'Furto', Scoperti: '10,00' }), [{ label: 'Scoperto', value: '10 %' }]],
  [motor({ Descrizione: 'Furto', Scoperti: '€ 250' }), [{ label: 'Scoperto', value: '250 €' }]],
  [other('Furto', { Descrizione: 'Beni', Scoperti: 12.5 }), [{ label: 'Beni', value: '12,5 %' }]],
  [
    other('Furto', { Codice: '7', Descrizione: 'GIOIELLI', Capitali: '€ 2.000' }),
    [{ label: 'Gioielli', value: '2.000 €' }],
  ],
  [other('Furto', { ValTesto: '2000' }), [{ label: 'N/D', value: '2000' }]],
  [
    other('Furto', { Descrizione: 'Beni', ValAss: 5, Massimali: [{ ValoreNumerico: 3 }], Franchige: limits }),
    [{ label: 'Beni', value: limitRows }],
  ],
])('%#: lists the values of %j', (branch, values) => {
  expect(new InsuranceGuaranteeModel(branch, '').info.values).toEqual(values);
});
