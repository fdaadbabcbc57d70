import { RequestRenew } from '../vocabulary/requestRenew';
import { info } from '../vocabulary/testing';
import { InsuranceButtonModel } from './insuranceButton';

const due = { dataScadenza: '01/12/2026', dataScadenzaQuota: '01/06/2026', importoTotaleTitolo: '1.200,5' };

test.each<[string, Record<string, string>, Partial<InsuranceButtonModel>]>([
  [
    'BTT_PAGA_RATA',
    due,
    {
      title: 'Rata in scadenza',
      description: '01/06/2026',
      installment: { label: 'Premio di Rata', value: '1.200,50 €' },
    },
  ],
  ['BTT_PAGA_RATA', {}, { title: 'Polizza in scadenza', description: '', installment: {} }],
  ['BTT_RINNOVO', due, { title: 'Polizza in scadenza', installment: {}, renew: RequestRenew.none }],
  ['BTT_CHIEDI_RINNOVO', {}, { enabled: true, renew: RequestRenew.notConfirmed }],
  ['BTT_IN_ATTESA', {}, { enabled: false, renew: RequestRenew.confirmed }],
  ['BTT_RIC_RINNOVO_INVIATA', {}, { enabled: false, renew: RequestRenew.none }],
  ['BTT_UNKNOWN', {}, { enabled: true, btnTitle: '', renew: RequestRenew.none }],
])('reads the button %s with the values %j', (Tipo, values, expected) => {
  const button = new InsuranceButtonModel({ ChiavePolizza: 'K', Tipo, ...info(values) });
  expect(button).toMatchObject(expected);
});
