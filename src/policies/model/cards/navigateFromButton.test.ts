import { clock } from '@/core/clock';
import { mockNavigator } from '@/core/navigation/testing';
import { info } from '../vocabulary/testing';
import { InsuranceButtonModel } from './insuranceButton';
import { navigateFromButton } from './navigateFromButton';

const press = (Tipo: string, dataScadenza = '', ggMora?: string) => {
  const { screens } = mockNavigator();
  const due = info({ dataScadenza, ...(ggMora !== undefined && { ggMora }) });
  navigateFromButton(new InsuranceButtonModel({ ChiavePolizza: 'K', Tipo, ...due }));
  return screens;
};

beforeEach(() => jest.spyOn(clock, 'now').mockReturnValue(new Date(2026, 2, 1, 23, 30).getTime()));

test.each([
  ['in 30 days, with 15 of grace', '31/03/2026', '15', true],
  ['in 44 days', '14/04/2026', undefined, false],
  ['in 45 days', '15/04/2026', undefined, true],
  ['10 days ago, with 30 of grace', '19/02/2026', '30', false],
  ['on an unknown day', '', '60', false],
  ['in a year, with unreadable days of grace', '01/03/2027', 'x', false],
  ['in a year, with empty days of grace', '01/03/2027', '', true],
])(
  'the price of a renewal that is due %s can be requested only in the last 45 days',
  (_, dueDate, ggMora, disabled) => {
    expect(press('BTT_CHIEDI_RINNOVO', dueDate, ggMora)).toEqual([
      {
        name: 'AskRenewRequest',
        params: { insuranceKey: 'K', button: { type: 'BTT_CHIEDI_RINNOVO', dueDate }, disabled },
      },
    ]);
  },
);

test.each([
  ['BTT_RINNOVO', 'DiscoverRenewal'],
  ['BTT_RINNOVO_MEF', 'DiscoverRenewal'],
  ['BTT_PAGA_RATA', 'Installment'],
  ['BTT_VAI_IN_AGENZIA', 'YourAgency'],
  ['BTT_IN_ATTESA', undefined],
  ['BTT_NEW', undefined],
])('the button %s opens the screen %s', (type, name) => expect(press(type).at(0)?.name).toBe(name));
